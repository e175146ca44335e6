import {fetchListing} from '@/kits/listings';
import {useLoadOnce} from '@/runtime/net';
import {CardHeader, OrderCardLayout, ThinDivider} from '@/ui/display';
import {Container} from '@/ui/layout';
import {AnnouncedFailure} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {isKinnaboVertical} from './commission';
import {Settlement, type SettlementProps} from './Settlement';

/** What a seller receives for one sale, of a listing or of a product that is not listed yet. */
export const SettlementDetailsCard = ({onLayout, ...sale}: SettlementProps) => (
  <OrderCardLayout onLayout={onLayout}>
    <CardHeader>
      <Text role="heading" color={OvColors.Black} fontWeight="700">
        Settlement
      </Text>
    </CardHeader>
    <ThinDivider />
    <Container>
      {sale.listingId ? (
        <ListingSettlement {...sale} listingId={sale.listingId} />
      ) : (
        <Settlement {...sale} />
      )}
    </Container>
  </OrderCardLayout>
);

/** Begins with what the listing is now. */
function ListingSettlement(sale: SettlementProps & {listingId: string}) {
  const {data, error, reload} = useLoadOnce(fetchListing, sale.listingId);
  if (error) return <AnnouncedFailure inline onRetry={reload} />;
  const listing = data && {
    isKinnabo: isKinnaboVertical(data.vertical),
    isSurelane: data.listingTier === 'surelane',
  };
  return <Settlement {...sale} key={sale.listingId} listing={listing} />;
}
