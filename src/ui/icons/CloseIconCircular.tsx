import {StyleSheet, View} from 'react-native';
import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';
import {GlobalColors} from '../theme/colours';
import {createIcon} from './createIcon';

const CancelIcon = createIcon('CancelIcon', {
  path: 'M12 2C6.47 2 2 6.47 2 12s4.47 10 10 10 10-4.47 10-10S17.53 2 12 2zm5 13.59L15.59 17 12 13.41 8.41 17 7 15.59 10.59 12 7 8.41 8.41 7 12 10.59 15.59 7 17 8.41 13.41 12 17 15.59z',
  fill: ({color}) => color || GlobalColors.White,
});

interface CloseIconCircularProps {
  size?: number;
  /** Of the disc. */
  color?: string;
  /** Around the disc, and seen through its cross unless there is a `backgroundColor`. */
  fillColor?: string;
  backgroundColor?: string;
}

function Disc({
  size = 24,
  color,
  fillColor = 'transparent',
  backgroundColor = fillColor,
}: CloseIconCircularProps) {
  const backing = {width: size - 1, height: size - 1, borderRadius: size / 2};
  return (
    <View style={[styles.backing, backing, {borderColor: fillColor, backgroundColor}]}>
      <CancelIcon size={size} color={color} />
    </View>
  );
}

Disc.displayName = 'CloseIconCircular';

/** A disc with a cross cut out of it, to be seen on any picture. */
export const CloseIconCircular = WithPress(Disc, ({size = 24}) => ({
  accessibilityLabel: 'Close',
  hitSlop: slopFor(size),
}));

const styles = StyleSheet.create({
  backing: {alignItems: 'center', justifyContent: 'center', borderWidth: 1},
});
