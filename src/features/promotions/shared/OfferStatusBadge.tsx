import {StyleSheet} from 'react-native';
import {ISSUE_STATUS, StatusBadge} from '@/ui/display';

const states: Record<string, {type: ISSUE_STATUS; text: string}> = {
  UPCOMING: {type: ISSUE_STATUS.WARN, text: 'Upcoming'},
  ONGOING: {type: ISSUE_STATUS.SUCCESS, text: 'Ongoing'},
  PAUSED: {type: ISSUE_STATUS.INFO, text: 'Paused'},
  EXPIRED: {type: ISSUE_STATUS.FAILURE, text: 'Expired'},
  DISABLED: {type: ISSUE_STATUS.FAILURE, text: 'Disabled'},
};

/** Nothing for a state that this app doesn't know. */
export function OfferStatusBadge({status}: {status: string | null}) {
  const state = states[status ?? ''];
  return state ? (
    <StatusBadge type={state.type} style={styles.badge}>
      <StatusBadge.Text>{state.text}</StatusBadge.Text>
    </StatusBadge>
  ) : null;
}

const styles = StyleSheet.create({badge: {alignSelf: 'flex-start'}});
