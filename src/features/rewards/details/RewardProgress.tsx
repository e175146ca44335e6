import {StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';
import {type RewardDetails} from './requests.types';

/** Pricing rewards count; the others have levels to reach. */
const linesOf = ({progress}: RewardDetails) =>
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
      {[['', 'Count'], ...lines].map((cells, line) => (
        <Row
          key={line}
          align="stretch"
          style={line === 0 && {backgroundColor: theme.page.backgroundColor}}>
          {cells.map((text, column) => (
            <Text
              key={column}
              type={TextType.CAPTION}
              fontWeight={line === 0 ? '500' : '400'}
              style={[styles.cell, {flex: column === 0 ? 2 : 1}]}>
              {text}
            </Text>
          ))}
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    margin: 12,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: OvColors.Gray2,
    backgroundColor: OvColors.White,
  },
  cell: {
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: OvColors.Gray2,
    lineHeight: 20,
  },
});
