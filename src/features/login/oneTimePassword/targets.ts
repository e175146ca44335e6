import {registerPage} from '@/runtime/analytics';

export const targets = {
  LOGIN: 'LOGIN',
  INVALID_LOGIN_TOKEN: 'INVALID_LOGIN_TOKEN',
  INVALID_OTP: 'INVALID_OTP',
  AUTOFILL: 'AUTOFILL',
  RESEND_OTP: 'RESEND_OTP',
};

export const tracker = registerPage('Login', 'OTP_SCREEN');
