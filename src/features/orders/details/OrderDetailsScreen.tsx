import {StyleSheet} from 'react-native';
import {type OrdersScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {renewRow, useLoad} from '@/runtime/net';
import {OrderDetailCard} from '@/ui/display';
import {Page, TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {MissingShipment} from '../shared/MissingShipment';
import {shipmentLists} from '../shared/shipment';
import {UnnamedShipment} from '../shared/UnnamedShipment';
import {OrderSummary} from '../summary/OrderSummary';
import {fetchOrderDetails} from './requests';

interface DetailsProps {
  shipmentID: string;
  status?: string;
}

/** On a slow line the lists beneath would follow much later. */
const fetchForLists = (shipmentID: string, status?: string) =>
  renewRow(shipmentLists, shipmentID, id => fetchOrderDetails(id, status));

/** One shipment in full. */
function Details({shipmentID, status}: DetailsProps) {
  const order = useLoad(fetchForLists, shipmentID, status);
  const shipment = order.data ?? {};

  return (
    <TitledPage
      title="Order Details"
      request={order}
      missing={<MissingShipment />}
      style={styles.body}>
      <Page.Scroll>
        <OrderSummary shipment={shipment} onChange={order.setData} />
        <OrderDetailCard
          title="Shipping Info"
          info={[
            {title: 'Shipping Type', value: shipment.shipment_type_display},
            {title: 'Dispatch After', value: shipment.dispatch_after_date_display},
            {title: 'Dispatch By', value: shipment.dispatch_by_date_display},
            {title: 'Procurement SLA', value: shipment.procurement_sla},
            {title: 'Tracking ID', value: shipment.shipment_tracking_id},
          ]}
        />
        <OrderDetailCard
          title="Buyer Info"
          info={[
            {title: 'Name', value: shipment.customer_name},
            {title: 'Address', value: shipment.address_display},
          ]}
        />
      </Page.Scroll>
    </TitledPage>
  );
}

type Props = ScreenProps<OrdersScreens['OrderDetails']>;

export default withScreenTracking(
  function OrderDetailsScreen({route}: Props) {
    const {shipmentID, status, orderId} = route.params ?? {};
    return shipmentID ? (
      <Details key={shipmentID} shipmentID={shipmentID} status={status || undefined} />
    ) : (
      <UnnamedShipment orderId={orderId} />
    );
  },
  registerPage('Orders', 'OrderDetail'),
);

const styles = StyleSheet.create({body: {backgroundColor: OvColors.White}});
