import {copyToClipboard} from '@/platform/clipboard';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useClose} from '@/shell/navigation';
import {Failure} from '@/ui/display';
import {showToast} from '@/ui/overlays';
import {CodeRecommendations} from './CodeRecommendations';
import {fetchHsnCodes} from './requests';

const tracker = registerPage('Listings', 'Price_HSN_Codes');

type Props = ScreenProps<ListingsScreens['HSNRecommendations']>;

/** HSN codes for a product: one goes back to the form that asked, or is copied. */
function HSNRecommendation({route}: Props) {
  const {vertical, listingID, osn, onSelect} = route.params ?? {};
  const close = useClose();
  const codes = useLoadOnce(fetchHsnCodes, {vertical, listing_id: listingID, product_id: osn});

  const take = async (code: string) => {
    tracker.target('HSN_Card').click();
    if (onSelect) {
      close(() => onSelect(code));
    } else {
      await copyToClipboard(code);
      showToast(`HSN Code ${code} has been copied.`);
    }
  };
  return (
    <CodeRecommendations
      title="HSN Recommendations"
      kind="HSN Code"
      tracker={tracker}
      codes={codes}
      failure={
        codes.error ? (
          <Failure
            message={codes.error.message || 'Something went wrong! Please try again.'}
            onRetry={codes.reload}
          />
        ) : null
      }
      action={{label: onSelect ? 'Select' : 'Copy', onPress: take}}
    />
  );
}

export default withScreenTracking(HSNRecommendation, tracker);
