import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useActiveWarehouse, WarehousePill} from '@/kits/pickupLocations';
import {withScreenTracking} from '@/runtime/analytics';
import {openSupport, TrackedMenu} from '@/shell/menu';
import {ModalWithWebView} from '@/shell/webview';
import {HelpCenterIcon} from '@/ui/icons';
import {EmptyList} from '@/ui/lists';
import {Page, TitledPage} from '@/ui/page';
import {type TutorialProps, withTutorial} from '@/ui/tutorial';
import {helpPage} from './helpPage';
import {SmartOrderTabs} from './SmartOrderTabs';
import {tracker, tutorialSteps} from './targets';

function SmartOrdersHome({startTutorial}: TutorialProps) {
  const warehouses = useActiveWarehouse();
  const {active} = warehouses;
  const [isHelpOpen, setHelpOpen] = useState(false);

  const openHelp = () => {
    tracker.target('Help').show();
    setHelpOpen(true);
  };
  const closeHelp = () => {
    tracker.target('Help').hide();
    setHelpOpen(false);
  };
  const menu = [
    {label: 'Tutorial', target: 'Three_Dot_Menu_Feature_Guide', onPress: startTutorial},
    {label: 'Contact Support', target: 'Three_Dot_Menu_Contact_Support', onPress: openSupport},
  ];

  return (
    <TitledPage
      title="Smart Orders"
      request={{...warehouses, data: active}}
      actions={
        <>
          <Page.NavbarIcon accessibilityLabel="Help" Icon={HelpCenterIcon} onPress={openHelp} />
          <TrackedMenu tracker={tracker} entries={menu} />
        </>
      }>
      <View style={styles.warehouse}>
        <WarehousePill
          warehouses={warehouses}
          onOpen={tracker.target('Location_Select').click}
          onChange={tracker.target('Location_Change').click}
          onCancel={tracker.target('Location_Cancel').click}
          tutorialStep={tutorialSteps.warehouse}
        />
      </View>
      {active ? <SmartOrderTabs warehouseId={active.id} /> : <EmptyList />}
      <ModalWithWebView
        visible={isHelpOpen}
        headerTitle="Smart Orders Help"
        source={{html: helpPage}}
        onDismiss={closeHelp}
      />
    </TitledPage>
  );
}

export default withScreenTracking(
  withTutorial(SmartOrdersHome, {
    PageEv: tracker,
    ftueKey: 'smart_orders_tutorial',
    tutorialSteps,
  }),
  tracker,
);

const styles = StyleSheet.create({warehouse: {padding: 12}});
