import {StyleSheet, View} from 'react-native';
import {formatDay} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';
import {type RewardSummary} from './requests.types';

/** The server tells days, with a time that means nothing. */
export const readDay = (date: string) => date.slice(0, 'YYYY-MM-DD'.length);

/** When a reward runs, and how long the seller can still join. */
export function RewardDates({summary}: {summary: RewardSummary}) {
  const [{theme}] = useTheme();
  const {start_date, end_date, deadline_text, deadline_threshold} = summary;
  const days = [start_date, end_date].flatMap(day => (day ? formatDay(readDay(day)) : []));
  const isNear = (deadline_threshold ?? 0) <= 2;
  return (
    <Row wrap="wrap" style={styles.dates}>
      {days.length > 0 && (
        <Text type={TextType.CAPTION_SMALL} color={OvColors.BlackLight}>
          {days.join(' - ')}
        </Text>
      )}
      {deadline_text ? (
        <Row>
          <View style={styles.dot} />
          <Text
            type={TextType.CAPTION_SMALL}
            color={isNear ? theme.text.error : OvColors.BlackLight}>
            {deadline_text}
          </Text>
        </Row>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  dates: {flexShrink: 1},
  dot: {
    width: 4,
    height: 4,
    marginHorizontal: 6,
    borderRadius: 2,
    backgroundColor: OvColors.BlackLight,
  },
});
