export {cardStyles, CommonStyles, GetFontStyles} from './commonStyles';
export {Container} from './Container';
export {Grid} from './Grid';
export {Center, Column, Flex, PressableColumn, PressableRow, Row, type RowProps} from './Row';
export {styled} from './styled';
export {useAnimatedFlag} from './useAnimatedFlag';
export {useDimensions} from './useDimensions';
export {type PressProps, WithPress} from './WithPress';
