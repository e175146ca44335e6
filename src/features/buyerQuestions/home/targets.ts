import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('BuyerQns', 'L0');
