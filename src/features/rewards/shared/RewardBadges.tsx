import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {Row} from '@/ui/layout';
import {type Theme, useTheme, orvantaPalette} from '@/ui/theme';
import {type RewardSummary} from './requests.types';

const types: Record<string, ISSUE_STATUS | undefined> = {
  NEW: ISSUE_STATUS.SUCCESS,
  RECOMMENDED: ISSUE_STATUS.SUCCESS,
  YET_TO_START: ISSUE_STATUS.WARN,
  ONGOING: ISSUE_STATUS.SUCCESS,
  AWAITING_RESULTS: ISSUE_STATUS.WARN,
  NOT_QUALIFIED: ISSUE_STATUS.FAILURE,
  AVAILABLE: ISSUE_STATUS.SUCCESS,
};

/** States with colours of their own. */
const ownLooks = ({text, container}: Theme): Record<string, ViewStyle & TextStyle> => ({
  PAYMENT_COMPLETED: {backgroundColor: text.success, color: text.light},
  NEW: {backgroundColor: orvantaPalette.YELLOW_DARK, color: text.light},
  SHUTDOWN: {backgroundColor: container.redLightBackground},
});

/** Without a text there is no badge. */
function RewardBadge({status = '', text}: {status?: string | null; text: string | null}) {
  const [{theme}] = useTheme();
  if (!text) return null;
  const {backgroundColor, color} = ownLooks(theme)[status ?? ''] ?? {};
  return (
    <StatusBadge
      type={types[status ?? '']}
      style={[styles.badge, backgroundColor ? {backgroundColor} : null]}>
      <StatusBadge.Text style={color ? {color} : null}>{text}</StatusBadge.Text>
    </StatusBadge>
  );
}

/** How a reward stands, and what there is to win. */
export const RewardBadges = ({summary}: {summary: RewardSummary}) => (
  <Row wrap="wrap" spacing={8} style={styles.row}>
    {summary.shutdown_date && summary.shutdown_text ? (
      <RewardBadge status="SHUTDOWN" text={summary.shutdown_text} />
    ) : (
      <RewardBadge status={summary.display_status} text={summary.display_status_text} />
    )}
    <RewardBadge text={summary.reward_aggregates} />
  </Row>
);

export const hasBadges = (summary: RewardSummary): boolean =>
  !!(summary.display_status_text || summary.reward_aggregates);

const styles = StyleSheet.create({
  badge: {borderWidth: 0, borderRadius: 8},
  row: {flexShrink: 1},
});
