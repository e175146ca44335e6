import {StyleSheet} from 'react-native';
import {Line, ShippedProductCard} from '@/kits/shipmentCard';
import {DottedDivider} from '@/ui/display';
import {counted} from '@/ui/format';
import {createIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ShipmentOrder} from '../shared/shipment';

const GiftIcon = createIcon('GiftIcon', {
  path: 'M20 6h-2.18A3 3 0 0 0 12 4.35 3 3 0 0 0 6.18 6H4a2 2 0 0 0-2 2v3h2v9h16v-9h2V8a2 2 0 0 0-2-2zM15 4a1 1 0 1 1 0 2h-2a2 2 0 0 1 2-2zM8 5a1 1 0 0 1 1-1 2 2 0 0 1 2 2H9a1 1 0 0 1-1-1zM4 8h7v1H4zm2 3h5v7H6zm12 7h-5v-7h5zm2-9h-7V8h7z',
  fill: ({color}) => color || OvColors.Gray5,
});

interface FreebiesProps {
  orders: ShipmentOrder[];
  /** Given, the products are listed; else only counted. */
  goToListingDetail?: (listingId: string) => void;
}

/** What ships along for nothing, with any item of the order. */
export function Freebies({orders, goToListingDetail}: FreebiesProps) {
  const freebies = orders.flatMap(({freebie_order_items}) => freebie_order_items ?? []);
  if (freebies.length === 0) return null;
  return (
    <>
      <DottedDivider style={styles.divider} />
      {goToListingDetail ? (
        <>
          <Text>{`${counted(freebies.length, 'Freebie')} with the product`}</Text>
          {freebies.map(({listing, quantity}, index) => (
            <ShippedProductCard key={index} listing={listing} goToListingDetail={goToListingDetail}>
              <Line label="Quantity" value={quantity} />
            </ShippedProductCard>
          ))}
          <DottedDivider style={styles.divider} />
        </>
      ) : (
        <Row spacing={8}>
          <GiftIcon aria-label="Gift" />
          <Text>{`${counted(freebies.length, 'Freebie')} included`}</Text>
        </Row>
      )}
    </>
  );
}

const styles = StyleSheet.create({divider: {marginVertical: 8}});
