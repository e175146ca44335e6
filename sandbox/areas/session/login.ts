import {randomUUID} from 'node:crypto';
import {Refusal} from '../../api';
import {type Area, type Call} from '../../area';
import {remember, type Market, type Shop} from '../../market';
import {DEMO_ONE_TIME_PASSWORD} from '../../sellers';
import {openSession} from '../../sessions';
import {passwordOf} from './password';
import {flagsOf} from './seller';

/** Logins that passed the password, by the token that carries them on. */
const loginsOf = remember((_market: Market) => new Map<string, Shop>());

function carryOn(market: Market, shop: Shop): string {
  const token = randomUUID();
  loginsOf(market).set(token, shop);
  return token;
}

function takeLogin(market: Market, token: string): Shop {
  const shop = loginsOf(market).get(token);
  if (!shop) {
    throw new Refusal(400, {
      code: 'INVALID_LOGIN_TOKEN',
      message: 'This login has expired. Please enter your password again',
    });
  }
  loginsOf(market).delete(token);
  return shop;
}

const shopNamed = (market: Market, accountName: string): Shop | undefined =>
  market.shops.find(({seller}) => seller.accountName === accountName);

const masked = (text: string) => text.replace(/^(..).*?(?=..(@|$))/, '$1******');

export const login: Area = {
  appRoutes: {
    'POST /user/checkeligibility'({market, body}: Call<{user_name: string}>) {
      const shop = shopNamed(market, body.user_name);
      if (!shop) throw new Refusal(404, {message: 'No seller account has this name'});
      if (passwordOf(shop)) return {eligible: true};
      const [contact] = shop.seller.profile.contacts ?? [];
      return {
        eligible: false,
        email_id: masked(contact.email_id),
        contact_no: masked(contact.mobile_number),
      };
    },

    'POST /user/validate/credentials'({market, body}: Call<{user_name: string; password: string}>) {
      const shop = shopNamed(market, body.user_name);
      if (!shop || passwordOf(shop) !== body.password) {
        throw new Refusal(401, {
          code: 'INVALID_CREDENTIALS',
          message: 'Incorrect username or password',
        });
      }
      return {token: carryOn(market, shop), otp_enabled: shop.seller.asksForOneTimePassword};
    },

    'POST /user/validate/otp'({market, body}: Call<{token: string; otp?: string}>) {
      const shop = takeLogin(market, body.token);
      if (shop.seller.asksForOneTimePassword && body.otp !== DEMO_ONE_TIME_PASSWORD) {
        loginsOf(market).set(body.token, shop);
        throw new Refusal(400, {code: 'INVALID_OTP', message: 'Incorrect OTP'});
      }
      return {
        seller: shop.seller.profile,
        account_id: `A-${shop.seller.profile.seller_id}`,
        session_id: openSession(shop),
        features: {feature_configurations: flagsOf(shop)},
      };
    },

    'POST /user/resend_otp': ({market, body}: Call<{token: string}>) => ({
      token: carryOn(market, takeLogin(market, body.token)),
    }),
  },
};
