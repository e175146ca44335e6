import {registerPage} from '@/runtime/analytics';

export const targets = {ENTER_MANUALLY: 'Enter_Manually', BARCODE: 'Barcode'};

export const tracker = registerPage('TVG', 'Scanner');
