export {BaseWebView} from './BaseWebView';
export {ModalWithWebView} from './ModalWithWebView';
export {questionsPage} from './questionsPage';
export {RenderError} from './RenderError';
export {SellerDashboardLoggedOutWebView} from './SellerDashboardLoggedOutWebView';
export {SellerDashboardWebView} from './SellerDashboardWebView';
export {VideoOverlay} from './VideoOverlay';
