import {type Area} from '../../area';
import {device} from './device';
import {login} from './login';
import {password} from './password';
import {registration} from './registration';
import {seller} from './seller';

export const session: Area[] = [registration, login, password, seller, device];
