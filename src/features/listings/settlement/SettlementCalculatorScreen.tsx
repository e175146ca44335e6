import {type AttributeData, SettlementDetailsCard} from '@/kits/settlement';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {Page, TitledPage} from '@/ui/page';

const tracker = registerPage('Listings', 'Settlement_Calculator');

const priceOf = (price: string | number): AttributeData => ({
  key: 'orvanta_selling_price',
  data: [{value: String(price)}],
});

/** What each sale of a listing brings the seller. */
function SettlementCalculator({route}: ScreenProps<ListingsScreens['SettlementCalculator']>) {
  const {listingID, osnID, orvantaSellingPrice} = route.params ?? {};
  return (
    <TitledPage title="View settlement" exit="cross" tracker={tracker}>
      <Page.Scroll>
        <SettlementDetailsCard
          listingId={listingID}
          osnId={osnID}
          attributes={orvantaSellingPrice ? [priceOf(orvantaSellingPrice)] : undefined}
        />
      </Page.Scroll>
    </TitledPage>
  );
}

export default withScreenTracking(SettlementCalculator, tracker);
