import {View} from 'react-native';
import {type AdGroupListing} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad, usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {ListHeader, Pagination} from '@/ui/lists';
import {BackdropLoader} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {AdCard} from '../shared/AdCard';
import {adGroupCard} from '../shared/campaignCard';
import {getReadableCampaignDuration} from '../shared/dates';
import {statusActions} from '../shared/statusActions';
import {DetailsHead, listHeader} from './DetailsHead';
import {listingCard} from './listingCard';
import {usePausedListings} from './pausedListings';
import {
  changeAdGroup,
  fetchAdGroupDetails,
  fetchAdGroupListings,
  fetchCampaignDetails,
  joinListings,
  withChange,
} from './requests';
import {adGroupTracker as tracker} from './targets';
import {useRecordActions} from './useRecordActions';

/** One ad group: what it earns, what can be done with it, and its listings. */
function AdGroupDetailsPage({route}: ScreenProps<AdsScreens['PLAAdGroupDetails']>) {
  const {campaignId, adGroupId, onChange} = route.params;
  const details = useLoad(fetchAdGroupDetails, adGroupId);
  const campaign = useLoad(fetchCampaignDetails, campaignId).data?.campaignInfo;
  const listings = usePaginationReq(fetchAdGroupListings, {concatenator: joinListings});
  const paused = usePausedListings(adGroupId);
  const [, {goToPLA}] = useAppNavigator();

  const {serviceBannerGroup: adGroup, adgroupPerformance: figures} = details.data ?? {};
  const {busy, handlers} = useRecordActions(
    action => changeAdGroup(campaignId, adGroupId, action),
    action => {
      onChange?.(action);
      if (!adGroup || action === 'DELETE') return;
      details.setData({...details.data, serviceBannerGroup: withChange(adGroup, action)});
    },
  );
  const statusOf = ({listing_id: id}: AdGroupListing) =>
    (adGroup?.status ?? 'SERVICEABLE') === 'SERVICEABLE' && paused?.includes(id)
      ? 'PAUSED'
      : adGroup?.status;

  const openListing = (listing: AdGroupListing) =>
    goToPLA({
      screen: 'PLAAdGroupListingDetails',
      params: {
        adGroupId,
        listingId: listing.listing_id,
        listingDetails: listing,
        status: statusOf(listing),
      },
    });

  const total = listings.request.data?.total;
  return (
    <TitledPage title="Ad Group Details">
      <Pagination
        {...listings}
        params={{campaignId, adGroupId}}
        refreshOnMount
        keepsHead
        LoaderComponent={AdCard}
        retryText="RETRY"
        showsVerticalScrollIndicator={false}
        extraData={[paused, adGroup?.status]}
        ListHeaderComponent={
          <View>
            <DetailsHead
              card={adGroup && adGroupCard({...adGroup, budgetCap: adGroup.budget})}
              lines={[
                adGroup && `ID: ${adGroup.id}`,
                adGroup &&
                  campaign &&
                  `Duration: ${getReadableCampaignDuration(campaign.startDate, campaign.endDate)}`,
              ]}
              performance={{
                loading: details.loading,
                error: details.error,
                data: figures && {
                  ...figures,
                  adSpends: figures.cost,
                  unitsSold: figures.conversions,
                  clicks: figures.actions,
                  ctr: figures.ar,
                },
                onRetry: () => void details.reload(),
              }}
              actions={statusActions(adGroup?.allowedActions, tracker, handlers)}
            />
            <ListHeader style={listHeader}>
              <ListHeader.Text>
                {counted(total, 'Listing')}
                {total === undefined ? '' : ' with Ad Views'}
              </ListHeader.Text>
            </ListHeader>
          </View>
        }
        keyExtractor={({listing_id}) => listing_id}
        renderItem={({item}) => (
          <AdCard data={listingCard(item, statusOf(item))} onPress={() => openListing(item)} />
        )}
      />
      <BackdropLoader visible={busy} />
    </TitledPage>
  );
}

export default withScreenTracking(AdGroupDetailsPage, tracker);
