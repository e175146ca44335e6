export {BaseWebView} from './BaseWebView';
export {ModalWithWebView} from './ModalWithWebView';
export {isOnDashboard} from './pageHost';
export {parsePageMessage} from './pageMessages';
export {RenderError} from './RenderError';
export {SellerDashboardWebView} from './SellerDashboardWebView';
