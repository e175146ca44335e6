import {useEffect, useEffectEvent} from 'react';
import {type OrdersScreens, type ScreenProps} from '@/routes';
import {
  BarcodeScanIcon,
  IconSlot,
  SearchHistory,
  SearchNavbar,
  useSearchWithHistory,
} from '@/kits/search';
import {withScreenTracking} from '@/runtime/analytics';
import {useUserService} from '@/runtime/session';
import {Page, useWayBack} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {ShipmentList} from '../list/ShipmentList';
import {useOrdersNavigator} from '../shared/useOrdersNavigator';
import {fetchShipmentsById} from './requests';
import {targets, tracker} from './targets';

type Props = ScreenProps<OrdersScreens['OrderSearch']>;

/** Finds a shipment by what is printed on it, or by what the buyer knows. */
function OrderSearch({route}: Props) {
  const {search_term = ''} = route.params ?? {};
  const [search, {change, submit, history}] = useSearchWithHistory(search_term, {
    storageKey: 'orders_search',
  });
  const [{isHyperlocalSeller}] = useUserService();
  const {goToInvoiceDetails, goToOrderDetails, goToScanner, goToTrackOrder} = useOrdersNavigator();

  const searchForParams = useEffectEvent(() => submit(search_term));
  useEffect(() => searchForParams(), [route.params]);

  const goBack = useWayBack({tracker});

  const scan = () =>
    goToScanner({
      onScanResult(text) {
        tracker.target(targets.SCAN).success();
        submit(text);
      },
    });

  return (
    <Page>
      <SearchNavbar
        placeholder="Enter Order ID/Item ID/Tracking ID "
        value={search.value}
        onChangeText={change}
        onSubmitEditing={() => {
          tracker.target(targets.SUBMIT_TEXT_SEARCH).click();
          submit();
        }}
        onClear={() => {
          tracker.target(targets.CLEAR_SEARCH).click();
          change('');
        }}
        onBackPress={goBack}
        Icon={
          <IconSlot aria-label="Scan a label" onPress={scan}>
            <BarcodeScanIcon color={OvColors.Blue} />
          </IconSlot>
        }
      />
      <Page.Body>
        {search.finalVal ? (
          <ShipmentList
            fetchPage={fetchShipmentsById}
            query={search.finalVal}
            onOrdersCardPress={
              isHyperlocalSeller ? undefined : shipmentID => goToOrderDetails({shipmentID})
            }
            trackShipment={trackingID => {
              tracker.target(targets.TRACK_SHIPMENT_BUTTON).click();
              goToTrackOrder({trackingID});
            }}
            showLabel={(shipmentID, orderID) => {
              tracker.target(targets.INVOICE_DETAILS_BUTTON).click();
              goToInvoiceDetails({shipmentID, orderID});
            }}
          />
        ) : (
          <SearchHistory
            data={search.history.history}
            onSelect={value => {
              tracker.target(targets.SUBMIT_SUGGESTION).click();
              history.onSelect(value);
            }}
            onRemove={value => {
              tracker.target(targets.DISCARD_SUGGESTION).click();
              history.remove(value);
            }}
            onClearHistory={() => {
              tracker.target(targets.CLEAR_ALL_SUGGESTIONS).click();
              history.clearAll();
            }}
          />
        )}
      </Page.Body>
    </Page>
  );
}

export const OrderSearchScreen = withScreenTracking(OrderSearch, tracker);
