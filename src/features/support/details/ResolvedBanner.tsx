import dayjs from 'dayjs';
import {StyleSheet} from 'react-native';
import {type SupportIssue} from '@/kits/conversation';
import {useAppNavigator} from '@/shell/navigation';
import {formatDay, readMoment} from '@/ui/format';
import {Column} from '@/ui/layout';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const DAYS_TO_REOPEN = 7;

/** A missing date counts as now. */
const momentOf = (date?: string | null) => (date ? readMoment(date) : dayjs());

/** Says of a resolved ticket whether it can still be reopened. */
export function ResolvedBanner({ticket}: {ticket: SupportIssue}) {
  'use no memo'; // Time passes also where the ticket stays as it was.
  const [, {goToSupport}] = useAppNavigator();
  const {displayStatus, lastUpdatedDate, resolvedDate} = ticket;
  if (displayStatus !== 'RESOLVED' && displayStatus !== 'AUTO_RESOLVED') return null;
  const days = dayjs().diff(momentOf(lastUpdatedDate), 'day');
  const deadline = formatDay(momentOf(resolvedDate).add(DAYS_TO_REOPEN, 'day'));
  return (
    <Column align="center" spacing={8} style={styles.banner}>
      <Text type={TextType.SUBHEAD} style={styles.title}>
        Your ticket has been resolved
      </Text>
      {days <= DAYS_TO_REOPEN ? (
        <Text style={styles.message}>
          {`If you are not satisfied with the resolution, you can reopen the ticket upto 7 days from the date of resolution i.e you can reopen this ticket before '${deadline}'`}
        </Text>
      ) : (
        <Text style={styles.message}>
          Your ticket has been resolved for more than 7 days ago. You cannot reopen this ticket. If
          you still need help with this issue,{' '}
          <LinkText onPress={() => goToSupport({screen: 'SupportSelectIssue'})}>
            Create New Ticket
          </LinkText>
        </Text>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  banner: {
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: '#FEF4E4',
  },
  title: {fontWeight: 'bold', textAlign: 'center', textTransform: 'uppercase'},
  message: {textAlign: 'center'},
});
