import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {Button} from '@/ui/buttons';
import {portalImage} from '@/ui/format';
import {Column} from '@/ui/layout';
import {ModalDrawer} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Widget} from '../../frame/Widget';
import {WidgetBody} from '../../frame/WidgetBody';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {usePickupOtc} from '../../pickupOtc/usePickupOtc';
import {labels, reportClick} from '../../targets';
import {InstructionsCard} from './InstructionsCard';

const icon = portalImage('packageBox2.svg');

/** The codes for the courier's agent. With bottom tabs the header leads to them. */
export function OtcWidget() {
  const hasBottomTabs = useHasBottomTabs();
  return !hasBottomTabs && <PickupsAndReturns />;
}

function PickupsAndReturns() {
  const [isReading, setReading] = useState(false);
  const pickup = usePickupOtc({
    onWithoutChoice: source =>
      reportClick(
        source === 'changeLocation' ? labels.OTC_CHANGE_LOCATION : labels.OTC_WIDGET_GET_OTC,
      ),
    onSelect: ({id}) => reportClick(labels.OTC_SELECT_LOCATION, {selectedWarehouse: id}),
  });

  const readInstructions = () => {
    reportClick(labels.OTC_KNOW_MORE);
    setReading(true);
  };
  const close = () => setReading(false);

  return (
    <Widget dataLoaded>
      <WidgetHeader title="Pickup & Returns OTC" icon={icon} />
      <WidgetBody>
        <Column spacing={12} style={styles.body}>
          <Text>Generate Pickup & Return OTC for handing over to Trundo Drovan here</Text>
          <Button variant="outline" style={styles.generate} onPress={pickup.start}>
            Generate OTC
          </Button>
          <Button
            variant="outline"
            style={styles.instructions}
            RightIcon={
              <Text color={OvColors.Blue} fontWeight="600">
                Know more
              </Text>
            }
            onPress={readInstructions}>
            <Text>Pickup & Returns instructions</Text>
          </Button>
        </Column>
      </WidgetBody>
      {pickup.drawer}
      <ModalDrawer
        isActive={isReading}
        DrawerComponent={<InstructionsCard onClose={close} />}
        closeDrawer={close}
      />
    </Widget>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 16, paddingTop: 12},
  generate: {borderColor: OvColors.Blue},
  instructions: {alignItems: 'stretch'},
});
