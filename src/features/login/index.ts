export {Login} from './LoginStack';
