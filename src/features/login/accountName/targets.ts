import {registerPage} from '@/runtime/analytics';

export const targets = {NEXT: 'NEXT', SIGNUP: 'SIGNUP'};

export const tracker = registerPage('Login', 'ENTER_ACCOUNT_NAME');
