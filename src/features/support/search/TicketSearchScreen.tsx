/*
 * Looks up a single ticket while the seller types its incident id. The input is debounced and
 * trimmed first; the resulting id decides between the hint and FoundTicket, which loads the ticket
 * and shows it, a note that there is none, or a failure with a retry.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {SearchNavbar} from '@/kits/search';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Failure, Loader} from '@/ui/display';
import {Page, useWayBack} from '@/ui/page';
import {useDebouncedInput} from '@/ui/select';
import {Text} from '@/ui/text';
import {useRepliedIssues} from '../shared/repliedIssues';
import {TicketSummary} from '../shared/TicketSummary';
import {searchSupportIssuesFetcher} from './requests';

const tracker = registerPage('Support', 'Search');

const Note = ({children}: {children: string}) => <Text style={styles.note}>{children}</Text>;

interface FoundTicketProps {
  incidentId: string;
  isReplied: ReturnType<typeof useRepliedIssues>;
}

function FoundTicket({incidentId, isReplied}: FoundTicketProps) {
  const [, {goToSupport}] = useAppNavigator();
  const {data: ticket, loading, error, reload} = useLoad(searchSupportIssuesFetcher, incidentId);

  if (loading) return <Loader />;
  // A ticket at hand is shown even if there is an error beside it; the error matters only without
  // one.
  if (!ticket) {
    // A status from 1 to 499, such as 404, is taken as an answer that there is no such ticket. A
    // missing status, 0, or 500 and above says nothing about the ticket, so those offer a retry
    // instead.
    const isUnknown = error?.httpStatus && error.httpStatus < 500;
    return isUnknown ? (
      <Note>{`No ticket found for '${incidentId}'.\nPlease check the ticket id and search again.`}</Note>
    ) : (
      <Failure message="Something went wrong." onRetry={reload} />
    );
  }
  const open = () => {
    tracker.target('Ticket').click();
    goToSupport({screen: 'SupportTicketDetails', params: {ticket}});
  };
  return <TicketSummary issue={ticket} replied={isReplied(ticket.issueId)} onPress={open} />;
}

/** Finds a ticket by its incident id. */
export default withScreenTracking(function TicketSearch() {
  // Two values: the field shows value at once, while the search follows delayedVal, which lags by
  // 300 ms so that not every key press sends a request.
  const [{value, delayedVal}, {setValue}] = useDebouncedInput('', 300);
  // "IN25120400 " and "IN25120400" give the same id, so a trailing blank starts no second search,
  // and blanks alone count as no input.
  const incidentId = delayedVal.trim();
  const isReplied = useRepliedIssues();
  // The ticket is asked for again by itself: that is no search of the seller's.
  useEffect(() => {
    if (incidentId) tracker.target('Input').plain();
  }, [incidentId]);
  // Going back is recorded as a click on a target of this page, in place of the tracker's own back
  // event.
  const goBack = useWayBack({tracker: {back: () => tracker.target('Back').click()}});
  const clear = () => {
    tracker.target('Clear').click();
    setValue('');
  };
  return (
    <Page>
      <SearchNavbar
        placeholder="Enter Incident ID"
        value={value}
        onChangeText={setValue}
        onClear={clear}
        onBackPress={goBack}
      />
      <Page.Body>
        {incidentId ? (
          <FoundTicket incidentId={incidentId} isReplied={isReplied} />
        ) : (
          <Note>Search with Incident ID...</Note>
        )}
      </Page.Body>
    </Page>
  );
}, tracker);

const styles = StyleSheet.create({note: {padding: 24, textAlign: 'center'}});
