import {useState} from 'react';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAction} from '@/runtime/net';
import {BackdropLoader} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {statusActions} from '../shared/statusActions';
import {useStatusChange} from '../shared/useStatusChange';
import {DetailsHead} from './DetailsHead';
import {listingCard} from './listingCard';
import {listingTracker as tracker} from './targets';

/** What a status allows, by the server's names. */
const allowedActions: Partial<Record<string, string[]>> = {
  SERVICEABLE: ['USER_PAUSE'],
  PAUSED: ['USER_RESUME'],
};

/** One advertised listing: what its ads bring, and whether they are shown. */
function AdGroupListingDetailsPage({route}: ScreenProps<AdsScreens['PLAAdGroupListingDetails']>) {
  const {adGroupId, listingId, listingDetails, onStatusUpdate} = route.params;
  const [status, setStatus] = useState(route.params.status || 'SERVICEABLE');
  const statusChange = useStatusChange('LISTING');
  const {progress} = listingDetails;

  const {run: change} = useAction(async (action: 'PAUSE' | 'RESUME') => {
    const next = action === 'PAUSE' ? 'PAUSED' : 'SERVICEABLE';
    setStatus(next);
    const isDone = await statusChange.run({id: listingId, parentId: adGroupId}, action);
    if (isDone) onStatusUpdate?.(next);
    else setStatus(status);
  });

  return (
    <TitledPage title="Listing Details">
      <Page.Scroll showsVerticalScrollIndicator={false} contentContainerStyle={{padding: 0}}>
        <DetailsHead
          card={listingCard(listingDetails, status, {withUnits: true})}
          lines={[`ID: ${listingDetails.listing_id}`]}
          performance={{
            data: progress && {
              roi: progress.roi,
              revenue: progress.revenue?.amount,
              adSpends: progress.budget,
              cvr: progress.cvr,
              unitsSold: progress.conversions,
              clicks: progress.actions,
              ctr: progress.ar,
              views: progress.views,
            },
          }}
          actions={statusActions(allowedActions[status], tracker, {
            PAUSE: () => void change('PAUSE'),
            RESUME: () => void change('RESUME'),
          })}
        />
      </Page.Scroll>
      <BackdropLoader visible={statusChange.busy} />
    </TitledPage>
  );
}

export const AdGroupListingDetailsScreen = withScreenTracking(AdGroupListingDetailsPage, tracker);
