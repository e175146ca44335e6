import {type Area} from '../../area';
import {login} from './login';
import {password} from './password';
import {registration} from './registration';
import {seller} from './seller';

/** Installations, logins, the seller's own record. */
export const session: Area = {
  openRoutes: {...registration, ...login, ...password},
  routes: seller,
};
