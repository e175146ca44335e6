import {useState} from 'react';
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
import {type CampaignAction, useStatusChange} from '../shared/useStatusChange';
import {DetailsHead, listHeader} from './DetailsHead';
import {listingCard} from './listingCard';
import {
  adGroupListings,
  fetchAdGroupDetails,
  fetchAdGroupListings,
  fetchCampaignDetails,
} from './requests';
import {adGroupTracker as tracker} from './targets';

/** One ad group: what it earns, what can be done with it, and its listings. */
function AdGroupDetailsPage({route}: ScreenProps<AdsScreens['PLAAdGroupDetails']>) {
  const {campaignId, adGroupId, onStatusUpdate} = route.params;
  const details = useLoad(fetchAdGroupDetails, adGroupId);
  const campaign = useLoad(fetchCampaignDetails, campaignId).data?.campaignInfo;
  const listings = usePaginationReq(fetchAdGroupListings, adGroupListings);
  /** The server tells no status with a listing: what the seller has changed here is remembered. */
  const [changed, setChanged] = useState<Readonly<Record<string, string>>>({});
  const statusChange = useStatusChange('ADGROUP');
  const [, {goToPLA}] = useAppNavigator();

  const {serviceBannerGroup: adGroup, adgroupPerformance: figures} = details.data ?? {};
  const query = {campaignId, adGroupId};
  const statusOf = (listing: AdGroupListing) => changed[listing.listing_id] ?? adGroup?.status;

  const reload = () => void details.reload();
  const change = (action: CampaignAction) => async () => {
    if (!(await statusChange.run({id: adGroupId, parentId: campaignId}, action))) return;
    reload();
    onStatusUpdate?.();
  };
  const openListing = (listing: AdGroupListing) =>
    goToPLA({
      screen: 'PLAAdGroupListingDetails',
      params: {
        adGroupId,
        listingId: listing.listing_id,
        listingDetails: listing,
        status: statusOf(listing),
        onStatusUpdate(status) {
          setChanged(before => ({...before, [listing.listing_id]: status}));
          void listings.actions.refresh(query);
        },
      },
    });

  const total = listings.request.data?.total;
  return (
    <TitledPage title="Ad Group Details">
      <Pagination
        {...listings}
        params={query}
        refreshOnMount
        keepsHead
        LoaderComponent={AdCard}
        showsVerticalScrollIndicator={false}
        extraData={[changed, adGroup?.status]}
        ListHeaderComponent={
          <View>
            <DetailsHead
              card={
                adGroup
                  ? adGroupCard(
                      {...adGroup, budgetCap: adGroup.budget},
                      {cost: adGroup.cost, averageCost: adGroup.avgCpc ?? adGroup.cost},
                    )
                  : undefined
              }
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
                  roi: figures.roi,
                  revenue: figures.revenue,
                  adSpends: figures.cost,
                  cvr: figures.cvr,
                  unitsSold: figures.conversions,
                  clicks: figures.actions,
                  ctr: figures.ar,
                  views: figures.views,
                },
                onRetry: reload,
              }}
              actions={statusActions(adGroup?.allowedActions, tracker, {
                PAUSE: change('PAUSE'),
                RESUME: change('RESUME'),
                ABORT: change('ABORT'),
                DELETE: change('DELETE'),
              })}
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
      <BackdropLoader visible={statusChange.busy} />
    </TitledPage>
  );
}

export const AdGroupDetailsScreen = withScreenTracking(AdGroupDetailsPage, tracker);
