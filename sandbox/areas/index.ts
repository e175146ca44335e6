import {type Area} from '../area';
import {ads} from './ads';
import {approvals} from './approvals';
import {buyerQuestions} from './buyerQuestions';
import {claims} from './claims';
import {catalogue} from './catalogue';
import {dashboard} from './dashboard';
import {drafts} from './drafts';
import {growth} from './growth';
import {home} from './home';
import {ingestion} from './ingestion';
import {insights} from './insights';
import {listings} from './listings';
import {menus} from './menus';
import {orders} from './orders';
import {payments} from './payments';
import {performance} from './performance';
import {promotions} from './promotions';
import {returns} from './returns';
import {rewards} from './rewards';
import {session} from './session';
import {shell} from './shell';
import {smartOrders} from './smartOrders';
import {support} from './support';

/** All that the marketplace answers. A feature's calls are one more folder, and one more name here. */
export const areas: Area[] = [
  session,
  ingestion,
  shell,
  // Before the dashboard, which takes every other page of its site, and the listings with their filters.
  ads,
  drafts,
  growth,
  dashboard,
  home,
  menus,
  orders,
  returns,
  smartOrders,
  listings,
  insights,
  payments,
  performance,
  promotions,
  buyerQuestions,
  claims,
  support,
  rewards,
  approvals,
  catalogue,
].flat();
