import {registerPage} from '@/runtime/analytics';

export const targets = {
  RESEND_LINK: 'Resend_Link',
  SUBMIT_PASSWORD: 'Submit_Password_Input',
  PASSWORD_VISIBILITY: 'Password_Visibility',
  SUBMIT_CONFIRM_PASSWORD: 'Submit_Confirm_Password_Input',
  CONFIRM_PASSWORD_VISIBILITY: 'Confirm_Password_Visibility',
  RESET_AND_LOGIN: 'Reset_And_Login',
  RESET_PASSWORD: 'Reset_Password',
};

export const tracker = registerPage('Login', 'RESET_PASSWORD');
