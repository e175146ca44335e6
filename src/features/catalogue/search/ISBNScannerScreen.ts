import {createScannerScreen} from '@/kits/scanner';
import {registerPage} from '@/runtime/analytics';

export default createScannerScreen('isbn', registerPage('Listings', 'ISBN_Scanner'));
