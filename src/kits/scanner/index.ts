export {BarcodeScanner, type Detection} from './BarcodeScanner';
export {createScannerScreen} from './createScannerScreen';
export {ImageDrawerLayout} from './ImageDrawerLayout';
export {ScannerPendingView} from './ScannerPendingView';
export {useCameraPermission} from './useCameraPermission';
