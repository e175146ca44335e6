import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {GQLPaginatedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {registerPage, useScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {SearchIcon} from '@/ui/icons';
import {ListHeader} from '@/ui/lists';
import {Page, TitledPage} from '@/ui/page';
import {autoBuckets, labelOf} from '../shared/statuses';
import {TVGCard} from '../shared/TVGCard';
import {useClaimCounts} from '../shared/useClaimCounts';
import {claims} from './requests';

/** The claims of one bucket. */
export default function ClaimListScreen({route}: ScreenProps<ClaimsScreens['TVGTicketList']>) {
  const {status = 'ALL', label = labelOf(status)} = route.params ?? {};
  const [tracker] = useState(() => registerPage('TVG', `Ticket_List_${status}`));
  useScreenTracking(tracker, useNavigation());
  const [, {goToTVG}] = useAppNavigator();
  const total = useClaimCounts().countOf(status);
  const list = useGQLPaginatedQuery(claims);
  const count = list.helpers.getList().length;

  const search = () => {
    tracker.target('Search').click();
    goToTVG({screen: 'TVGSearchIssue'});
  };
  const openClaim = (claimId: string) => {
    tracker.target('Ticket').click();
    goToTVG({screen: 'TVGTicketDetails', params: {claimId}});
  };
  return (
    <TitledPage
      title={label}
      tracker={tracker}
      actions={<Page.NavbarIcon accessibilityLabel="Search" Icon={SearchIcon} onPress={search} />}>
      {count > 0 && (
        <ListHeader>
          <ListHeader.Text>
            {/* On a slow line the list still holds a claim that no longer counts here. */}
            {`Showing ${counted(count, 'ticket')}${total < count ? '' : ` of ${total}`}`}
          </ListHeader.Text>
        </ListHeader>
      )}
      <GQLPaginatedList
        {...list}
        params={{filter: status === 'ALL' ? {} : {status}}}
        renderItem={({item: claim}) => (
          <TVGCard
            issue={claim}
            // What the marketplace has claimed by itself has no more to tell.
            onPress={status in autoBuckets ? undefined : () => openClaim(claim.claim_id)}
          />
        )}
        contentContainerStyle={styles.cards}
      />
    </TitledPage>
  );
}

const styles = StyleSheet.create({cards: {paddingHorizontal: 8}});
