import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {cardTileTracker} from '@/kits/serverTiles/cardTileTracker';
import {useHasBottomTabs} from '@/runtime/remote';
import {useStore} from '@/runtime/storage';
import {sellerStore} from '@/runtime/stores';
import {useAppNavigator} from '@/shell/navigation';
import {ChevronRight, NotificationIcon} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {FocusAwareStatusBar, useSafeAreaColor} from '@/ui/page';
import {Text} from '@/ui/text';
import {orvantaPalette, OvColors} from '@/ui/theme';
import {usePickupOtc} from '../pickupOtc/usePickupOtc';
import {getGreeting} from './getGreeting';
import {ParcelIcon} from './icons';

const track = (name: string, source: string) =>
  cardTileTracker.target(`home:${name}:click`, '', {source}).plain();

/** The blue band above the dashboard. In drawer mode the app's bar is there instead. */
export function HomeHeader() {
  const hasBottomTabs = useHasBottomTabs();
  return hasBottomTabs && <Band />;
}

function Band() {
  const shopName = useStore(sellerStore, ({sellerData}) => sellerData?.profile?.display_name);
  const [{message, Icon}] = useState(getGreeting);
  const [, {goToNotifications}] = useAppNavigator();
  const pickup = usePickupOtc({onStart: () => track('pickupOTC', 'generateOTC')});

  const openNotifications = () => {
    track('notifications', 'generateNotifications');
    goToNotifications();
  };

  return (
    <View style={styles.band}>
      <StatusBarOverBand />
      <Row justify="space-between" style={styles.buttons}>
        <PressableRow
          aria-label="Pickup OTC"
          spacing={8}
          style={styles.pickup}
          onPress={pickup.start}>
          <ParcelIcon color={PICKUP_TINT} />
          <Text color={OvColors.White} style={styles.pickupText}>
            Pickup OTC
          </Text>
          <ChevronRight size={12} color={PICKUP_TINT} />
        </PressableRow>
        <NotificationIcon
          size={16}
          touchableStyle={styles.notifications}
          onPress={openNotifications}
        />
      </Row>
      <Row spacing={8} style={styles.greeting}>
        <Icon />
        <Text
          color={OvColors.White}
          style={styles.greetingText}>{`${message}, ${shopName ?? ''}`}</Text>
      </Row>
      {pickup.drawer}
    </View>
  );
}

/** Apart, so that a new colour does not draw the band anew. */
function StatusBarOverBand() {
  const {safeAreaColor, textColor} = useSafeAreaColor();
  return <FocusAwareStatusBar barStyle={textColor} backgroundColor={safeAreaColor} />;
}

const DARK_BLUE = '#112AB8';
const PICKUP_TINT = '#00847C';

const styles = StyleSheet.create({
  band: {
    paddingTop: 8,
    paddingBottom: 16,
    borderBottomRightRadius: 32,
    backgroundColor: orvantaPalette.BLUE_DARK,
  },
  buttons: {paddingRight: 16, paddingBottom: 12},
  pickup: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: DARK_BLUE,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: DARK_BLUE,
  },
  pickupText: {fontSize: 13, fontWeight: '500'},
  notifications: {padding: 6, borderRadius: 8, backgroundColor: DARK_BLUE},
  greeting: {paddingHorizontal: 16, paddingTop: 6, paddingBottom: 2},
  greetingText: {flex: 1, fontSize: 16, fontWeight: '500'},
});
