/*
 * Shows how Row and Grid place children, using plain coloured boxes on a tinted frame that makes
 * gaps and padding visible.
 */
import {StyleSheet, View, type ViewProps} from 'react-native';
import {Grid} from '../../layout/Grid';
import {Row, type RowProps} from '../../layout/Row';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

/**
 * The style handed in comes last, so it overrides the box's own.
 */
const Box = ({style}: ViewProps) => <View style={[styles.box, style]} />;
const Line = () => <View style={styles.line} />;

/**
 * Index keys are enough, as the boxes hold no state and keep their order.
 */
const boxes = (count: number) => Array.from({length: count}, (_, index) => <Box key={index} />);

/**
 * style follows the spread, so the frame wins over a style in props.
 */
const Boxes = (props: RowProps) => (
  <Row {...props} style={styles.frame}>
    {boxes(3)}
  </Row>
);

/**
 * 3 boxes in 2 columns and 5 in 3 both leave the last row unfilled.
 */
export const LayoutPanel = () => (
  <>
    <Sample title="Row: from the start, spread, in the middle, with a separator">
      <Boxes spacing={8} />
      <Boxes justify="space-between" />
      <Boxes justify="center" spacing={24} />
      <Boxes spacing={8} ItemSeparator={Line} />
    </Sample>
    <Sample title="Grid: 2 columns; 3 columns with gaps of their own and no padding">
      <Grid style={styles.frame}>{boxes(3)}</Grid>
      <Grid cols={3} spacing={[4, 24]} containerSpacing={0} style={styles.frame}>
        {boxes(5)}
      </Grid>
    </Sample>
  </>
);

const styles = StyleSheet.create({
  frame: {backgroundColor: OvColors.GrayBackground},
  box: {width: 48, height: 32, borderRadius: 4, backgroundColor: OvColors.Blue},
  line: {width: 1, height: 32, backgroundColor: OvColors.Gray4},
});
