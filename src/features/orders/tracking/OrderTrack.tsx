import {type NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect} from 'react';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useRequest} from '@/runtime/net';
import {Text, TextType} from '@/ui/text';
import {type OrdersStackParams} from '../OrdersStack';
import {OrderDetailCard} from '../shared/OrderDetailCard';
import {OrderPage} from '../shared/OrderPage';
import {UnnamedShipment} from '../shared/UnnamedShipment';
import {fetchTrackingDetails} from './requests';

/** Where the courier has seen a shipment. */
function Tracking({trackingID}: {trackingID: string}) {
  const [request, {fetch}] = useRequest(fetchTrackingDetails, {}, {loading: true});
  useEffect(() => void fetch(trackingID), [fetch, trackingID]);

  return (
    <OrderPage title="Tracking Details" request={request} onRetry={() => fetch(trackingID)}>
      <Text type={TextType.TITLE} style={{marginBottom: 8}}>{`Tracking ID: ${trackingID}`}</Text>
      {request.data?.tracking_histories?.map(({date_display, description, city}, index) => (
        <OrderDetailCard
          key={index}
          info={[
            {title: 'Date', value: date_display},
            {title: 'Description', value: description},
            {title: 'City', value: city},
          ]}
        />
      ))}
    </OrderPage>
  );
}

type Props = NativeStackScreenProps<OrdersStackParams, 'OrderTrack'>;

export const OrderTrack = withScreenTracking(
  function OrderTrack({route}: Props) {
    const {trackingID} = route.params ?? {};
    return trackingID ? <Tracking key={trackingID} trackingID={trackingID} /> : <UnnamedShipment />;
  },
  registerPage('Orders', 'TrackingDetails'),
);
