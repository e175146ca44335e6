import {StyleSheet} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import type {IconProps} from '../icons/createIcon';
import {Row} from '../layout/Row';
import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';
import {OvColors} from '../theme/colours';

/** Navbars give every back icon a size and a colour; this one has its own. */
function BackArrow({size: _size, color: _color, ...rest}: IconProps) {
  return (
    <Row justify="center" style={styles.box}>
      <Svg width={16} height={16} viewBox="0 0 16 16" {...rest}>
        <Path
          d="M13.333 7.333H5.22l3.727-3.726L8 2.667 2.667 8 8 13.333l.94-.94-3.72-3.726h8.113z"
          fill={OvColors.GreyText}
        />
      </Svg>
    </Row>
  );
}
BackArrow.displayName = 'CustomBackButton';

/** The back button of the bottom-tab look. */
export const CustomBackButton = WithPress(BackArrow, () => ({
  'aria-label': 'Back',
  hitSlop: slopFor(32),
}));

const styles = StyleSheet.create({
  box: {
    width: 32,
    height: 32,
    padding: 4,
    gap: 8,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: '#EEE',
    backgroundColor: OvColors.White,
  },
});
