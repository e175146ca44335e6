import {useState} from 'react';
import {View} from 'react-native';
import {Badges, ItemChips, Line, OrderMessages, ShippedProductCard} from '@/kits/shipmentCard';
import {useUserService} from '@/runtime/session';
import {useAppNavigator} from '@/shell/navigation';
import {DottedDivider, ISSUE_STATUS} from '@/ui/display';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type OrderShipment} from '../shared/shipment';
import {ShipmentActions} from './ShipmentActions';
import {Freebies} from './Freebies';
import {targets, tracker} from './targets';
import {type ShipmentHost, useShipmentActions} from './useShipmentActions';

interface OrderSummaryProps extends ShipmentHost {
  shipment: OrderShipment;
  /** The short form, for lists. */
  summary?: boolean;
  /** Opens the order. */
  onPress?: () => void;
}

/** One shipment: its items, when it must leave, and what the seller can do with it. */
export function OrderSummary({shipment, summary = false, onPress, ...host}: OrderSummaryProps) {
  const orders = shipment.orders ?? [];
  const [{isHyperlocalSeller}] = useUserService();
  const [, {goToListings}] = useAppNavigator();
  const goToListingDetail = summary
    ? undefined
    : (listingID: string) => goToListings({screen: 'ListingDetails', params: {listingID, osn: ''}});
  const actions = useShipmentActions(shipment, host);
  const [chosen, setChosen] = useState(0);
  // The chosen item may have been cancelled meanwhile.
  const shown = chosen < orders.length ? chosen : 0;
  const order = orders[shown] ?? {};

  const messages = orders.flatMap(({order_state_reason_display: text}) =>
    text ? {text, isWarning: true} : [],
  );

  const choose = (index: number) => {
    tracker.target(`${targets.ORDER_ITEM}_${index + 1}`).click();
    setChosen(index);
  };

  return (
    <View>
      <ItemChips
        count={Number(shipment.total_orders_count) > 1 ? orders.length : 0}
        chosen={shown}
        onChoose={choose}
      />
      <ShippedProductCard
        listing={order.listing}
        imageCaption={
          <>
            <Text>{order.total_price}</Text>
            <Text>{`Qty:${order.quantity ?? ''}`}</Text>
          </>
        }
        titleLines={summary ? 2 : undefined}
        badges={
          <Badges
            badges={[
              {type: ISSUE_STATUS.WARN, value: order.order_state_display || null},
              {type: ISSUE_STATUS.INFO, value: order.payment_type || null},
            ]}
          />
        }
        onPress={onPress}
        goToListingDetail={goToListingDetail}>
        {!summary && (
          <>
            <Line label="Item ID" value={order.order_item_id} strong />
            <Line label="Shipping Fee" value={order.shipping_charge} strong />
          </>
        )}
        <Line label="Order ID" value={order.order_id} strong />
        <Line label="Order Date" value={order.order_date_display} />
        {order.sla_breached && <Text color={OvColors.Coral}>SLA Breached</Text>}
        {order.order_state_reason_display ? <Text>{order.order_state_reason_display}</Text> : null}
      </ShippedProductCard>
      <Freebies orders={orders} goToListingDetail={goToListingDetail} />
      <Line label="Dispatch after" value={shipment.dispatch_after_date_display} />
      <Line label="Dispatch By" value={shipment.dispatch_by_date_display} />
      <OrderMessages messages={messages} />
      {messages.length > 0 && <DottedDivider />}
      {!isHyperlocalSeller && (
        <ShipmentActions
          codes={shipment.shipment_actions ?? []}
          actions={actions}
          summary={summary}
        />
      )}
    </View>
  );
}
