export {LogoutDialog} from './LogoutDialog';
