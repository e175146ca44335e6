import {createScannerScreen} from '@/kits/scanner';
import {registerPage} from '@/runtime/analytics';

export const ISBNScannerScreen = createScannerScreen(
  'isbn',
  registerPage('Listings', 'ISBN_Scanner'),
);
