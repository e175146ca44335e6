import {useState} from 'react';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {BackdropLoader} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {statusActions} from '../shared/statusActions';
import {useStatusChange} from '../shared/toggle';
import {DetailsHead} from './DetailsHead';
import {listingCard} from './listingCard';
import {turnListing} from './pausedListings';
import {listingTracker as tracker} from './targets';

/** What a status allows, by the server's names. */
const allowedActions: Partial<Record<string, string[]>> = {
  SERVICEABLE: ['USER_PAUSE'],
  PAUSED: ['USER_RESUME'],
};

/** One advertised listing: what its ads bring, and whether they are shown. */
function AdGroupListingDetailsPage({route}: ScreenProps<AdsScreens['PLAAdGroupListingDetails']>) {
  const {adGroupId, listingId, listingDetails} = route.params;
  const [status, setStatus] = useState(route.params.status || 'SERVICEABLE');
  const {busy, run} = useStatusChange(turnListing);
  const {progress} = listingDetails;

  const change = (action: 'PAUSE' | 'RESUME') => async () => {
    setStatus(action === 'PAUSE' ? 'PAUSED' : 'SERVICEABLE');
    if ((await run(adGroupId, listingId, action)) === false) setStatus(status);
  };

  return (
    <TitledPage title="Listing Details">
      <Page.Scroll showsVerticalScrollIndicator={false} contentContainerStyle={{padding: 0}}>
        <DetailsHead
          card={listingCard(listingDetails, status, {withUnits: true})}
          lines={[`ID: ${listingDetails.listing_id}`]}
          performance={{
            data: progress && {
              ...progress,
              revenue: progress.revenue?.amount,
              adSpends: progress.budget,
              unitsSold: progress.conversions,
              clicks: progress.actions,
              ctr: progress.ar,
            },
          }}
          actions={statusActions(allowedActions[status], tracker, {
            PAUSE: change('PAUSE'),
            RESUME: change('RESUME'),
          })}
        />
      </Page.Scroll>
      <BackdropLoader visible={busy} />
    </TitledPage>
  );
}

export default withScreenTracking(AdGroupListingDetailsPage, tracker);
