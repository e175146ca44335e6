import {StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';
import {type RewardDetails} from './requests.types';

type Line = [string | null, string | null];

/** Pricing rewards count; the others have levels to reach. */
const linesOf = ({progress}: RewardDetails): Line[] =>
  (progress ?? []).map(entry =>
    'level' in entry ? [entry.level, entry.display_text] : [entry.header, entry.count],
  );

/** How far the seller has come. */
export function RewardProgress({reward}: {reward: RewardDetails}) {
  const [{theme}] = useTheme();
  const lines = linesOf(reward);
  if (lines.length === 0) return null;
  return (
    <View style={styles.table}>
      <TableRow cells={['', 'Count']} isHeader ground={theme.page.backgroundColor} />
      {lines.map((cells, index) => (
        <TableRow key={index} cells={cells} />
      ))}
    </View>
  );
}

interface TableRowProps {
  cells: Line;
  isHeader?: boolean;
  ground?: string;
}

const TableRow = ({cells, isHeader = false, ground = OvColors.White}: TableRowProps) => (
  <Row align="stretch" style={{backgroundColor: ground}}>
    {cells.map((text, column) => (
      <Text
        key={column}
        type={TextType.CAPTION}
        fontWeight={isHeader ? '500' : '400'}
        style={[styles.cell, column === 0 ? styles.wide : styles.narrow]}>
        {text}
      </Text>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  table: {margin: 12, borderTopWidth: 1, borderLeftWidth: 1, borderColor: OvColors.Gray2},
  cell: {
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: OvColors.Gray2,
    lineHeight: 20,
  },
  wide: {flex: 2},
  narrow: {flex: 1},
});
