import {StyleSheet} from 'react-native';
import {type OrdersScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {OrderDetailCard} from '@/ui/display';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {MissingShipment} from '../shared/MissingShipment';
import {UnnamedShipment} from '../shared/UnnamedShipment';
import {fetchTrackingDetails} from './requests';

/** Where the courier has seen a shipment. */
function Tracking({trackingID}: {trackingID: string}) {
  const tracking = useLoad(fetchTrackingDetails, trackingID);

  return (
    <TitledPage
      title="Tracking Details"
      request={tracking}
      missing={<MissingShipment />}
      style={styles.body}>
      <Page.Scroll>
        <Text type={TextType.TITLE} style={{marginBottom: 8}}>{`Tracking ID: ${trackingID}`}</Text>
        {tracking.data?.tracking_histories?.map(({date_display, description, city}, index) => (
          <OrderDetailCard
            key={index}
            info={[
              {title: 'Date', value: date_display},
              {title: 'Description', value: description},
              {title: 'City', value: city},
            ]}
          />
        ))}
      </Page.Scroll>
    </TitledPage>
  );
}

type Props = ScreenProps<OrdersScreens['OrderTrack']>;

export default withScreenTracking(
  function OrderTrackScreen({route}: Props) {
    const {trackingID} = route.params ?? {};
    return trackingID ? <Tracking key={trackingID} trackingID={trackingID} /> : <UnnamedShipment />;
  },
  registerPage('Orders', 'TrackingDetails'),
);

const styles = StyleSheet.create({body: {backgroundColor: OvColors.White}});
