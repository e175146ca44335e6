export {BaseWebView} from './BaseWebView';
export {ModalWithWebView} from './ModalWithWebView';
export {isOnDashboard} from './pageHost';
export {RenderError} from './RenderError';
export {SellerDashboardWebView} from './SellerDashboardWebView';
export {WebViewScreenBase} from './WebViewScreenBase';
