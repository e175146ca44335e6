import {type BarcodeType, CameraView} from 'expo-camera';
import {useLayoutEffect, useRef} from 'react';
import {Platform, StyleSheet} from 'react-native';
import {provideBarcodeReader} from './barcodeReader';

export type {BarcodeType};

export interface BarcodeRead {
  /** The text that the code stands for. */
  data: string;
}

interface BarcodeCameraProps {
  barcodeTypes?: BarcodeType[];
  torch: boolean;
  onReady: () => void;
  onRead: (read: BarcodeRead) => void;
}

/** Browsers have no say over the light. */
export const hasTorch = Platform.OS !== 'web';

const everyType: BarcodeType[] = [
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

provideBarcodeReader();

/** The back camera's picture, and the barcodes in it. Needs the permission. */
export function BarcodeCamera({
  barcodeTypes = everyType,
  torch,
  onReady,
  onRead,
}: BarcodeCameraProps) {
  // In the browser the camera keeps the first function that it is given.
  const latest = useRef(onRead);
  useLayoutEffect(() => {
    latest.current = onRead;
    // There, too, a last picture may still be read when the camera has closed.
    return () => void (latest.current = () => {});
  });
  return (
    <CameraView
      facing="back"
      mute
      enableTorch={torch}
      barcodeScannerSettings={{barcodeTypes}}
      onBarcodeScanned={({data}) => latest.current({data})}
      onCameraReady={onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}
