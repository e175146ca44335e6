import {StyleSheet} from 'react-native';
import {OnboardingStatusCard} from '@/kits/onboarding';
import {type BrandApprovalScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad, usePaginationReq} from '@/runtime/net';
import {useUserService} from '@/runtime/session';
import {useAppNavigator} from '@/shell/navigation';
import {ChipsFilter, Failure} from '@/ui/display';
import {EmptyList, Pagination} from '@/ui/lists';
import {Page} from '@/ui/page';
import {SearchBarDummy, useTabs} from '@/ui/tabs';
import {ApprovalCard} from '../shared/ApprovalCard';
import {ApprovalsPage} from '../shared/ApprovalsPage';
import {concatenator, fetchRequests, fetchStatuses} from './requests';
import {targets, tracker} from './targets';

/** The requests of one status, or all. */
function RequestList({status}: {status?: string}) {
  const requests = usePaginationReq(fetchRequests, {concatenator});
  const [, {goToBrandApproval}] = useAppNavigator();
  const open = (id: string) => {
    tracker.target(targets.CARD).press();
    goToBrandApproval({screen: 'BrandApprovalDetail', params: {id}});
  };
  return (
    <Pagination
      {...requests}
      params={status ? {approvalStatus: status} : {}}
      refreshOnMount
      ListEmptyComponent={<EmptyList message="No data available" />}
      contentContainerStyle={styles.list}
      renderItem={({item}) => <ApprovalCard request={item} onPress={() => open(item.requestId)} />}
    />
  );
}

type Props = ScreenProps<BrandApprovalScreens['BrandApprovalHome']>;

/** What the seller has applied for, by how far it is. */
function ApprovalsHome({route}: Props) {
  const statuses = useLoad(fetchStatuses);
  const [, {goToBrandApproval}] = useAppNavigator();
  const [{userData}] = useUserService();
  const [{activeTab: chosen}, {changeTab: choose}] = useTabs(route.params?.filter);

  const chips = (statuses.data?.status ?? []).map(({key, value}) => ({
    key,
    label: value,
    selected: key === chosen,
  }));
  const press = ({key, selected}: (typeof chips)[number]) => {
    const chip = tracker.target(targets.CHIP);
    if (selected) chip.action('deselect');
    else chip.select();
    choose(selected ? undefined : key);
  };

  return (
    <ApprovalsPage title="Brand Approval" exit="menu" tracker={tracker}>
      <SearchBarDummy
        placeholder="Search by Request ID"
        onPress={() => goToBrandApproval({screen: 'BrandApprovalDetailsSearch'})}
      />
      <Page.Body>
        {statuses.data || statuses.loading ? (
          <ChipsFilter
            variant="filter"
            loading={statuses.loading}
            options={chips}
            onChange={press}
          />
        ) : (
          <Failure
            inline
            message="Something went wrong, please try again after some time"
            onRetry={statuses.reload}
            style={styles.failure}
          />
        )}
        {/* A link may ask for a status that there isn't. */}
        <RequestList status={statuses.data ? chips.find(({selected}) => selected)?.key : chosen} />
      </Page.Body>
      {userData?.state_details?.state === 'ONBOARDING' ? <OnboardingStatusCard /> : null}
    </ApprovalsPage>
  );
}

export default withScreenTracking(ApprovalsHome, tracker);

const styles = StyleSheet.create({
  failure: {paddingHorizontal: 12},
  list: {paddingHorizontal: 12, paddingBottom: 12},
});
