import {createScannerScreen} from '@/kits/scanner';
import {registerPage} from '@/runtime/analytics';

export default createScannerScreen('trackingId', registerPage('Returns', 'ISBN_Scanner'));
