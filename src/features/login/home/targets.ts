import {registerPage} from '@/runtime/analytics';

export default registerPage('Login', '');
