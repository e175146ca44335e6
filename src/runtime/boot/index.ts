export {AppBootUp} from './AppBootUp';
