import {registerPage} from '@/runtime/analytics';

export const targets = {
  PASSWORD_VISIBILITY: 'PASSWORD_VISIBILITY',
  VALIDATE: 'VALIDATE',
  FORGOT_PASSWORD: 'FORGOT_PASSWORD',
  CHANGE_USERNAME: 'CHANGE_USERNAME',
};

export const tracker = registerPage('Login', 'PASS_SCREEN');
