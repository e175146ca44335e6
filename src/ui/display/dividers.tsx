import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {OvColors} from '../theme/colours';
import {orvantaPalette} from '../theme/palette';

interface DividerProps {
  style?: StyleProp<ViewStyle>;
}

export const ThinDivider = ({style}: DividerProps) => <View style={[styles.thin, style]} />;

export const DividerComponent = ({style}: DividerProps) => (
  <ThinDivider style={[styles.full, style]} />
);

interface DottedDividerProps extends DividerProps {
  orientation?: 'horizontal' | 'vertical';
  color?: string;
  /** The colour behind the divider. */
  maskColor?: string;
  /** Puts the line into a row of its own. */
  addWrapper?: boolean;
}

/** Phones draw dashes on a whole border only, so a mask hides all sides of it but one. */
export function DottedDivider({
  orientation = 'horizontal',
  color = orvantaPalette.GREY_DARK,
  maskColor = orvantaPalette.WHITE,
  addWrapper = true,
  style,
}: DottedDividerProps) {
  const isHorizontal = orientation === 'horizontal';
  const line = (
    <View style={[styles.dashed, {borderColor: color}, isHorizontal && {width: '100%'}, style]}>
      <View
        style={[
          styles.mask,
          {backgroundColor: maskColor},
          isHorizontal ? styles.underTop : styles.besideLeft,
        ]}
      />
    </View>
  );
  return addWrapper ? <Row>{line}</Row> : line;
}

const styles = StyleSheet.create({
  thin: {height: 1, backgroundColor: OvColors.Gray1, opacity: 0.25},
  full: {opacity: 1, marginVertical: 8},
  dashed: {borderWidth: 1, borderStyle: 'dashed', borderRadius: 0, alignSelf: 'stretch'},
  mask: {position: 'absolute'},
  underTop: {left: -1, right: -1, top: 0, height: 1},
  besideLeft: {top: -1, bottom: -1, left: 0, width: 1},
});
