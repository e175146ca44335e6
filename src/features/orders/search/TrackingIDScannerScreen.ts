import {createScannerScreen} from '@/kits/scanner';
import {registerPage} from '@/runtime/analytics';

export default createScannerScreen('trackingId', registerPage('Orders', 'TrackingID_Scanner'));
