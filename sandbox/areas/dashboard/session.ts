import {dashboardOrigin} from '../../addresses';
import {Refusal} from '../../api';
import {type Area, type Call} from '../../area';
import {type Business, businessOf} from '../../shop/business';
import {openSession, shopOf} from '../../sessions';
import {answer, raise, ticketWith} from '../support/tickets';
import {aboutShop} from './shop';

/** Where the sections of the dashboard begin. */
const pages: Record<string, string> = {
  ONBOARDING: 'dashboard/sellerOnboarding?onboardingState=onboardingDashboard',
  PROFILE: 'dashboard/profile',
  SUPPORT: 'dashboard/assistance/node/landing',
  GROWTH_PLAN: 'dashboard/growth/plans',
  GROWTH_PLANS_PAYMENT_REDIRECTION: 'dashboard/growth/payment',
  SELLER_INSIGHTS: 'dashboard/growth/seller-insights',
  SELLER_PALVARO: 'dashboard/partner-services/home',
  ZESTORA: 'dashboard/selection-insights?utm_source=app',
};

const COOKIE = 'sd_session';

/** Whose page a call comes from. */
export function shopOfPage({market, headers}: Call) {
  const [, sessionId] = new RegExp(`${COOKIE}=([^;]+)`).exec(headers.cookie ?? '') ?? [];
  return shopOf(market, sessionId);
}

function signedIn(call: Call) {
  const shop = shopOfPage(call);
  if (!shop) throw new Refusal(401, {message: 'Please log in'});
  return shop;
}

/** What is written on a page: an answer to the ticket, or a new one about something. */
interface Question {
  text?: string;
  ticket?: string;
  about?: string;
}

export const dashboardSession: Area = {
  sellerRoutes: {
    'POST /user/webdashboard_session'({shop, query, origin}) {
      const dashboard = dashboardOrigin(origin);
      const page = pages[query.subsection] ?? pages[query.section] ?? 'dashboard';
      return {
        cookies: [`${COOKIE}=${openSession(shop)}; Path=/`],
        web_dashboard_url: `${dashboard}/index.html#${page}`,
        web_dashboard_domain: new URL(dashboard).hostname,
      };
    },
  },
  publicRoutes: {
    /** What the seller adds or confirms on the profile's pages. */
    'POST /dashboard/business'(call: Call<Partial<Business>>) {
      const {account, isAccountConfirmed, hasSignature} = call.body;
      const business = businessOf(signedIn(call));
      if (account !== undefined && !/^\d{9,18}$/.test(account)) {
        throw new Refusal(400, {message: 'An account number has 9 to 18 digits'});
      }
      if (account) business.account = account.slice(-4);
      business.isAccountConfirmed ||= !!isAccountConfirmed;
      business.hasSignature ||= !!hasSignature;
    },
    'POST /dashboard/tickets'(call: Call<Question>) {
      const shop = signedIn(call);
      const {text = '', ticket, about = ''} = call.body;
      if (!text.trim()) throw new Refusal(400, {message: 'Please write what it is about'});
      const words = {text, isPlain: true, files: []};
      if (ticket) answer(ticketWith(shop, ticket), words);
      else raise(shop, {subIssueId: about}, words);
    },
    'GET /dashboard/session'(call) {
      const shop = shopOfPage(call);
      return {shop: shop && aboutShop(shop)};
    },
  },
};
