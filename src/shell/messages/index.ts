export {InAppNotification} from './InAppNotification';
