import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {
  BarcodeCamera,
  type BarcodeRead,
  type BarcodeType,
  hasTorch,
} from '@/platform/BarcodeCamera';
import {type CaptureType} from './BarcodeCaptureArea';
import {ScannerPendingView} from './ScannerPendingView';
import {ScannerView} from './ScannerView';
import {useCameraPermission} from './useCameraPermission';

export interface Detection {
  startDetection: () => void;
  stopDetection: () => void;
}

interface BarcodeScannerProps {
  ref?: Ref<Detection>;
  /** Why the camera is needed. */
  permissionMsg: string;
  /** The seller does without the camera. */
  onPermissionDenied: () => void;
  /** The seller is in the phone's settings. */
  onClose: () => void;
  helperText?: string;
  captureType?: CaptureType;
  /** Without them every barcode is read. */
  barcodeTypes?: BarcodeType[];
  /** Hears of the first barcode; of a further one after `startDetection`. */
  onBarcodeDetected: (read: BarcodeRead) => void;
}

/** Reads a barcode with the phone's camera. */
export function BarcodeScanner({
  ref,
  permissionMsg,
  onPermissionDenied,
  onClose,
  helperText,
  captureType = 'barcode',
  barcodeTypes,
  onBarcodeDetected,
}: BarcodeScannerProps) {
  const {isGranted, settingsDrawer} = useCameraPermission({
    message: permissionMsg,
    onDenied: onPermissionDenied,
    onClose,
  });
  const [isReady, setReady] = useState(false);
  const [torch, setTorch] = useState(false);
  const isDetecting = useRef(true);
  useImperativeHandle(ref, () => ({
    startDetection: () => void (isDetecting.current = true),
    stopDetection: () => void (isDetecting.current = false),
  }));

  // The camera reports what it sees again and again.
  const takeFirst = (read: BarcodeRead) => {
    if (!isDetecting.current) return;
    isDetecting.current = false;
    onBarcodeDetected(read);
  };

  return (
    <View style={styles.body}>
      {isGranted && (
        <BarcodeCamera
          barcodeTypes={barcodeTypes}
          torch={torch}
          onReady={() => setReady(true)}
          onRead={takeFirst}
        />
      )}
      {isReady ? (
        <ScannerView
          captureType={captureType}
          helperText={helperText}
          flashState={torch}
          onFlashPress={hasTorch ? () => setTorch(!torch) : undefined}
        />
      ) : (
        <ScannerPendingView />
      )}
      {settingsDrawer}
    </View>
  );
}

const styles = StyleSheet.create({body: {flex: 1}});
