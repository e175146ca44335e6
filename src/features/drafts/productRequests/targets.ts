import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Listings', 'OFFSTORE_LISTING');
