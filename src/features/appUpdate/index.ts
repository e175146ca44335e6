export {AppUpdateHome} from './AppUpdateHome';
export {useInappUpdate} from './useInappUpdate';
