import {StyleSheet, View} from 'react-native';
import {BarcodeScanIcon, IconSlot} from '@/kits/search';
import {createIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {BarcodeCaptureArea, type CaptureType} from './BarcodeCaptureArea';

const CameraFlashOffIcon = createIcon('CameraFlashOffIcon', {
  path: 'M7 2v11h3v9l7-12h-4l4-8z',
  fill: ({color}) => color || OvColors.Blue,
});

const CameraFlashOnIcon = createIcon('CameraFlashOnIcon', {
  path: 'M3.27 3L2 4.27l5 5V13h3v9l3.58-6.14L17.73 20 19 18.73zM17 10h-4l4-8H7v2.18l8.46 8.46z',
  fill: ({color}) => color || OvColors.Blue,
});

interface ScannerViewProps {
  captureType: CaptureType;
  helperText?: string;
  flashState: boolean;
  /** Without it there is no light to turn on. */
  onFlashPress?: () => void;
}

/** Darkens the camera's picture around the frame that a barcode belongs into. */
export function ScannerView({captureType, helperText, flashState, onFlashPress}: ScannerViewProps) {
  const FlashIcon = flashState ? CameraFlashOnIcon : CameraFlashOffIcon;
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.band, styles.centred, styles.dim]}>
        {helperText && (
          <Row spacing={8} style={styles.helper}>
            <BarcodeScanIcon color={OvColors.White} />
            <Text type={TextType.SUBHEAD} color={OvColors.White} style={styles.helperText}>
              {helperText}
            </Text>
          </Row>
        )}
      </View>
      <Row align="stretch">
        <View style={[styles.band, styles.dim]} />
        <BarcodeCaptureArea captureType={captureType} />
        <View style={[styles.band, styles.dim]} />
      </Row>
      <View style={[styles.band, styles.dim, styles.flash]}>
        {onFlashPress && (
          <IconSlot
            role="switch"
            aria-label="Flash"
            aria-checked={flashState}
            onPress={onFlashPress}>
            <FlashIcon color={OvColors.White} />
          </IconSlot>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {flex: 1},
  centred: {alignItems: 'center', justifyContent: 'center'},
  dim: {backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  helper: {
    marginHorizontal: 24,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  helperText: {flexShrink: 1},
  flash: {alignItems: 'center', paddingTop: 16},
});
