import {registerPage} from '@/runtime/analytics';

export const targets = {GOTO_LOGIN: 'GOTO_LOGIN'};

export const tracker = registerPage('Login', 'PASSWORD_NOT_SET');
