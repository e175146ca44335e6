export {LogoutDialog} from './LogoutDialog';
export {openIndianStorePage, openStorePage} from './storeLinks';
