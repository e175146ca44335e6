import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {BarcodeScanner, type Detection} from '@/kits/scanner';
import {type ClaimsScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAreaStack} from '@/shell/navigation';
import {SimpleButton} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {ask} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ftueStorage} from '@/ui/tutorial';
import {ScannerAssist} from './ScannerAssist';
import {targets, tracker} from './targets';
import {useLabelLookup} from './useLabelLookup';

const FIRST_VISIT = 'tvg-scanner';

/** A claim begins with the label of what came back. */
function ReturnScanner() {
  const stack = useAreaStack<ClaimsScreens>();
  const scanner = useRef<Detection>(null);

  const assist = async () => {
    scanner.current?.stopDetection();
    await ask<void>(close => <ScannerAssist onClose={close} />);
    scanner.current?.startDetection();
  };
  const enterManually = () => {
    tracker.target(targets.ENTER_MANUALLY).click();
    stack.replace('TVGSuggestion');
  };
  const {loading, lookUp} = useLabelLookup({
    scanner,
    onLost: () => void assist(),
    onFound: ({order, return_id}) =>
      stack.replace('TVGValidation', {
        returnDetails: {order_item_id: order?.order_item_id, return_id, isScanned: true},
      }),
  });

  const welcome = useEffectEvent(assist);
  useEffect(() => {
    const begin = async () => {
      if (!(await ftueStorage.isFTUE(FIRST_VISIT))) return;
      void welcome();
      await ftueStorage.completeFTUE(FIRST_VISIT);
    };
    begin().catch(() => {});
  }, []);

  return (
    <TitledPage title="New TVG Claim" exit="cross" tracker={tracker}>
      <View style={styles.camera}>
        <BarcodeScanner
          ref={scanner}
          captureType="barcode"
          barcodeTypes={['code128']}
          permissionMsg="We need permission to use camera to scan barcode"
          helperText="Scan barcode of shipping label of return"
          onPermissionDenied={enterManually}
          onClose={stack.goBack}
          onBarcodeDetected={({data}) => void lookUp(data)}
        />
        {loading && (
          <View style={StyleSheet.absoluteFill}>
            <Loader />
          </View>
        )}
      </View>
      <Page.Footer style={styles.foot}>
        <Text color={OvColors.White}>OR</Text>
        <SimpleButton
          title="Enter Order Item ID / Order ID"
          onPress={enterManually}
          style={styles.manually}
        />
      </Page.Footer>
    </TitledPage>
  );
}

export default withScreenTracking(ReturnScanner, tracker);

const styles = StyleSheet.create({
  camera: {flex: 1},
  foot: {
    minHeight: 110,
    alignItems: 'center',
    paddingTop: 8,
    backgroundColor: OvColors.Gray6,
  },
  manually: {alignSelf: 'stretch', marginVertical: 12, marginHorizontal: 24},
});
