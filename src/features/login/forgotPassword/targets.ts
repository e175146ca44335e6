import {registerPage} from '@/runtime/analytics';

export const targets = {SEND_LINK: 'SEND_LINK', GOTO_LOGIN: 'GOTO_LOGIN'};

export const tracker = registerPage('Login', 'FORGOT_PASS_SCREEN');
