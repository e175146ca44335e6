import {type FlexStyle, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Column, Row} from '../layout/Row';
import {OvColors} from '../theme/colours';
import {DividerComponent} from './dividers';
import {Placeholder} from './placeholders';

/** Without a height, as high as a line of text. */
interface Bar {
  width: number;
  height?: number;
  radius?: number;
}

interface BarRow {
  bars: readonly Bar[];
  justify?: FlexStyle['justifyContent'];
}

interface SkeletonProps {
  /** From top to bottom. A row without bars is a divider. */
  rows: readonly BarRow[];
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a card that is loading: grey bars where its texts and pictures will be. */
export const Skeleton = ({rows, style}: SkeletonProps) => (
  <Column aria-busy style={[styles.card, style]}>
    {rows.map(({bars, justify}, position) =>
      bars.length ? (
        <Row key={position} align="flex-end" justify={justify} spacing={12} style={styles.row}>
          {bars.map(({height = 20, ...bar}, index) => (
            <Placeholder key={index} height={height} {...bar} />
          ))}
        </Row>
      ) : (
        <DividerComponent key={position} />
      ),
    )}
  </Column>
);

const styles = StyleSheet.create({
  card: {paddingVertical: 12, backgroundColor: OvColors.White},
  row: {paddingHorizontal: 16, paddingVertical: 4},
});
