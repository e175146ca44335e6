import {styled} from '../layout/styled';
import {OvColors} from '../theme/colours';
import {PressableText} from './PressableText';

/** A text that leads somewhere. */
export const LinkText = styled(
  PressableText,
  {color: OvColors.Blue, textDecorationLine: 'underline'},
  'LinkText',
  {role: 'link', hitSlop: 12},
);
