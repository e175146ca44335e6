import {StyleSheet, View} from 'react-native';
import {type ScreenProps, type SmartOrdersScreens} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {useChosen} from '@/runtime/util';
import {TrackedMenu} from '@/shell/menu';
import {createIcon} from '@/ui/icons';
import {EmptyList} from '@/ui/lists';
import {Page} from '@/ui/page';
import {ItemSelect} from '@/ui/select';
import {tourSteps, type TutorialProps, withTutorial} from '@/ui/tutorial';
import {OrdersList} from '../list/OrdersList';
import {SmartListPage} from '../list/SmartListPage';
import {ManifestButton} from './ManifestButton';
import {fetchSmartOrdersVendorsList} from './requests';

const tracker = registerPage('SmartOrders', 'L2');

const tutorialSteps = tourSteps({
  vendor: 'Change to a specific Logistics partner here.',
  manifest: 'Download the Manifest which has all the orders for a specific Logistics partner.',
});

const TruckIcon = createIcon('TruckIcon', {
  path: 'M20 8h-3V4H3a2 2 0 0 0-2 2v11h2a3 3 0 0 0 6 0h6a3 3 0 0 0 6 0h2v-5zM6 18.5a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3zm13.5-9l1.96 2.5H17V9.5zm-1.5 9a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3z',
  fill: ({color}) => color || '#666666',
});

interface HandoverProps {
  warehouseId: string;
  filter?: string;
}

/** What waits for a logistics partner, one partner at a time or all together. */
function Handover({warehouseId, filter}: HandoverProps) {
  const partners = useLoad(fetchSmartOrdersVendorsList, warehouseId);
  const options = partners.data ?? [];
  const [chosen, choose] = useChosen(options.map(({id}) => id));
  const active = options.find(({id}) => id === chosen);
  const isOnePartner = active?.vendorCodes.length === 1;
  return (
    <Page.Body
      loading={partners.loading}
      error={partners.data ? null : partners.error}
      onRetry={partners.reload}>
      {active ? (
        <>
          <View style={styles.partner}>
            <ItemSelect
              title="Select partner to display"
              accessibilityLabel="vendor selected"
              LeftContextIcon={TruckIcon}
              options={options}
              value={active}
              onOpen={tracker.target('Vendor_Select').click}
              onChange={({id}) => {
                choose(id);
                tracker.target('Vendor_Change').click();
              }}
              onCancel={tracker.target('Vendor_Cancel').click}
              tutorialStep={tutorialSteps.vendor}
            />
          </View>
          <OrdersList
            key={filter}
            path="orders/smart/partnerList"
            warehouseId={warehouseId}
            filter={filter}
            body={{vendor_group_codes: active.vendorCodes}}
            onFilter={name => tracker.target(`HandOverOrders_Filters_${name}`).click()}
            ListHeaderComponent={
              isOnePartner && (
                <ManifestButton
                  vendorCode={active.id}
                  warehouseId={warehouseId}
                  tracker={tracker}
                  tutorialStep={tutorialSteps.manifest}
                />
              )
            }
          />
        </>
      ) : (
        <EmptyList />
      )}
    </Page.Body>
  );
}

type Props = ScreenProps<SmartOrdersScreens['SmartHandoverOrders']> & TutorialProps;

function SmartHandoverOrders({route, startTutorial}: Props) {
  const {warehouseId, filter} = route.params ?? {};
  const menu = [
    {label: 'Tutorial', target: 'Three_Dot_Menu_Feature_Guide', onPress: startTutorial},
  ];
  return (
    <SmartListPage
      title="Ready For Handover"
      warehouseId={warehouseId}
      actions={<TrackedMenu tracker={tracker} entries={menu} />}>
      {id => <Handover warehouseId={id} filter={filter} />}
    </SmartListPage>
  );
}

export default withScreenTracking(
  withTutorial(SmartHandoverOrders, {
    PageEv: tracker,
    ftueKey: 'smart_orders_handoverorders_tutorial',
    tutorialSteps,
  }),
  tracker,
);

const styles = StyleSheet.create({partner: {padding: 12}});
