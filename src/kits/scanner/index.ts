export {BarcodeScanner, type Detection} from './BarcodeScanner';
export {createScannerScreen} from './createScannerScreen';
export {ImageDrawerLayout} from './ImageDrawerLayout';
export {ProgressiveImage} from './ProgressiveImage';
export {ScannerPendingView} from './ScannerPendingView';
export {type DrawerActions, useCameraPermission} from './useCameraPermission';
