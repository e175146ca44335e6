export {NotificationsStack} from './NotificationsStack';
