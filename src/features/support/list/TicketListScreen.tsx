/*
 * Shows the tickets of the group named in the route, page by page, with search and filters in the
 * bar. The filters live in a store by group: the panel writes them, this screen reads them and
 * turns them into request parameters together with today's date. A changed filter or a new day
 * therefore changes what the list asks for, with no call from the panel to the list.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {type ScreenProps, type SupportScreens} from '@/routes';
import {registerPage, useScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {useToday} from '@/ui/dates/useToday';
import {counted} from '@/ui/format';
import {SearchIcon} from '@/ui/icons';
import {ListHeader, Pagination} from '@/ui/lists';
import {OverPage, Page, TitledPage} from '@/ui/page';
import {useBucketFilters} from '../filters/filterStore';
import {mapFiltersToParams} from '../filters/mapFiltersToParams';
import {SupportFilters} from '../filters/SupportFilters';
import {useRepliedIssues} from '../shared/repliedIssues';
import {SUPPORT_TICKET_STATUS} from '../shared/statuses';
import {TicketSummary} from '../shared/TicketSummary';
import {EmptyScreen} from './EmptyScreen';
import {FilterTrigger} from './FilterTrigger';
import {useTickets} from './useTickets';

/** The tickets of one group. */
export default function TicketListScreen({
  route,
}: ScreenProps<SupportScreens['SupportTicketList']>) {
  const {status} = route.params;
  // The tracker's name contains the status, so it can't be made once for the module. The
  // initializer function runs on the first render only, which keeps one registration for as long
  // as the screen is mounted.
  const [tracker] = useState(() => registerPage('Support', `Ticket_List_${status}`));
  useScreenTracking(tracker, useNavigation());
  const [, {goToSupport}] = useAppNavigator();
  // The panel is mounted only while this is true. It starts at its first category each time, but
  // finds its marks again in the store.
  const [isFiltering, setFiltering] = useState(false);
  const {appliedFilters} = useBucketFilters(status);
  const tickets = useTickets();
  const isReplied = useRepliedIssues();
  // Undefined until a page has been loaded. Both that and 0 leave out the header with the count.
  const total = tickets.request.data?.total;
  // Falls back to the raw status for a group without a title. The panel's title replaces this
  // label for ALL, to read "Filters for All Tickets".
  const label = SUPPORT_TICKET_STATUS[status] ?? status;

  const search = () => {
    tracker.target('Search').click();
    goToSupport({screen: 'SupportSearch'});
  };
  return (
    <TitledPage
      title={label}
      tracker={tracker}
      actions={
        <>
          <Page.NavbarIcon accessibilityLabel="Search" Icon={SearchIcon} onPress={search} />
          <FilterTrigger filtersCount={appliedFilters.length} onPress={() => setFiltering(true)} />
        </>
      }>
      <Pagination
        {...tickets}
        params={{status, ...mapFiltersToParams(appliedFilters, useToday())}}
        refreshOnMount
        // What stands there without tickets fills the page.
        contentContainerStyle={{flexGrow: 1}}
        ListHeaderComponent={
          total ? (
            <ListHeader>
              <ListHeader.Text>{counted(total, 'ticket')}</ListHeader.Text>
            </ListHeader>
          ) : null
        }
        ListEmptyComponent={<EmptyScreen status={status} />}
        renderItem={({item: ticket}) => (
          <TicketSummary
            issue={ticket}
            hasAttachment={!!ticket.attachments?.length}
            replied={isReplied(ticket.issueId)}
            onPress={() => {
              // The details screen gets the ticket as the list has it, not just its id.
              tracker.target('Ticket').click();
              goToSupport({screen: 'SupportTicketDetails', params: {ticket}});
            }}
          />
        )}
      />
      {isFiltering && (
        <OverPage>
          <SupportFilters
            status={status}
            title={`Filters for ${status === 'ALL' ? 'All' : label} Tickets`}
            onClose={() => setFiltering(false)}
          />
        </OverPage>
      )}
    </TitledPage>
  );
}
