import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {CodeRecommendations} from './CodeRecommendations';
import {fetchTaxCodes} from './requests';

const tracker = registerPage('Listings', 'Price_Tax_Codes');

/** The tax codes that the seller's goods may need. */
function TaxRecommendation() {
  return (
    <CodeRecommendations
      title="Tax Code Recommendations"
      kind="Tax Code"
      tracker={tracker}
      codes={useLoadOnce(fetchTaxCodes)}
    />
  );
}

export default withScreenTracking(TaxRecommendation, tracker);
