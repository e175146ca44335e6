import {createScannerScreen} from '@/kits/scanner';
import {registerPage} from '@/runtime/analytics';

export const TrackingIDScannerScreen = createScannerScreen(
  'trackingId',
  registerPage('Returns', 'ISBN_Scanner'),
);
