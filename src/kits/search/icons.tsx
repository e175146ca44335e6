import {StyleSheet} from 'react-native';
import {createPressableIcon} from '@/ui/icons';
import {Touchable, type TouchableProps} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

export const HistoryIcon = createPressableIcon('HistoryIcon', 'Searched before', {
  path: 'M13 3a9 9 0 0 0-9 9H1l3.89 3.89.07.14L9 12H6a7 7 0 1 1 2.05 4.95l-1.42 1.42A9 9 0 1 0 13 3zm-1 5v5l4.28 2.54.72-1.21-3.5-2.08V8z',
  fill: ({color, theme}) => color || theme.core.white,
});

const brackets = 'M0 0h5v2H2v3H0zM17 0h5v5h-2V2h-3zM0 13h2v3h3v2H0zM20 13h2v5h-5v-2h3z';
const bars = 'M4 5h2v8H4zM7 5h1v8H7zM9 5h3v8H9zM13 5h1v8h-1zM16 5h2v8h-2z';

export const BarcodeScanIcon = createPressableIcon('BarcodeScanIcon', 'Scan a barcode', {
  path: brackets + bars,
  viewBox: '-1 -3 24 24',
  fill: ({color}) => color || OvColors.Blue,
});

/** A touchable place for an icon, at the end of a search bar for example. */
export const IconSlot = ({style, ...rest}: TouchableProps) => (
  <Touchable
    {...rest}
    style={state => [styles.slot, typeof style === 'function' ? style(state) : style]}
  />
);

const styles = StyleSheet.create({
  slot: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
