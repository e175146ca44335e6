import {type Area, type Call} from '../../area';
import {remember, type Shop} from '../../market';
import {DEMO_PASSWORD} from '../../sellers';

const passwords = remember(({seller}: Shop) => ({
  current: seller.hasPassword ? DEMO_PASSWORD : undefined,
}));

export const passwordOf = (shop: Shop) => passwords(shop).current;

/** The links of the mails: `/login/resetPassword?token=good`. */
const resetLinks: Record<string, string> = {good: 'demo', first: 'new@shop.test'};

const rules = [
  {key: 'min_char', value: 8},
  {key: 'max_char', value: 20},
  {key: 'min_lowercase', value: 1},
  {key: 'min_uppercase', value: 1},
  {key: 'min_digit', value: 1},
  {key: 'min_special_char', value: 1, allowed_values: ['@', '#', '$', '!', '_']},
];

export const password: Area = {
  appRoutes: {
    'GET /user/password/rules': () => ({passwordRules: rules}),

    'POST /user/forgot_password': ({body}: Call<{email_id: string}>) => ({
      email_id: body.email_id,
      contact_no: '98******10',
    }),

    'POST /user/validate/token'({body}: Call<{token_id: string}>) {
      const accountName = resetLinks[body.token_id];
      return accountName ? {user_login_id: accountName} : {error_code: 'TOKEN_EXPIRED'};
    },

    'POST /user/reset_password'({market, body}: Call<Reset>) {
      const accountName = resetLinks[body.recovery_id];
      const shop = market.shops.find(({seller}) => seller.accountName === accountName);
      if (!shop || body.user_login_id !== accountName) {
        return {error_code: 'TOKEN_EXPIRED', error_message: 'This link has expired'};
      }
      if (body.new_password === passwordOf(shop)) {
        return {
          error_code: 'PASSWORD_REUSED',
          error_message: 'Please choose a password you have not used before',
        };
      }
      passwords(shop).current = body.new_password;
      return {state: true};
    },
  },
};

interface Reset {
  recovery_id: string;
  new_password: string;
  user_login_id: string;
}
