import {registerPage} from '@/runtime/analytics';

export const targets = {CHIP: 'Brand_Approval_Status', CARD: 'Card'};

export const tracker = registerPage('Listings', 'Brand_Approval_Home');
