export {getPathFromState} from './getPathFromState';
export {getStateFromPath} from './destination';
export {homeRoute, type Visitor} from './homeRoute';
export {linkConfig} from './linkConfig';
export {navigationRef} from './navigationRef';
export {deeplinkOpener, openURL} from './openURL';
export {parseDeeplink, type ParsedLink} from './parseDeeplink';
export {appLink, isAppLink, SELLER_APP_LINKING_PREFIXES} from './prefixes';
export {urlParser, urlParser as UriHelper, type UrlRecord} from './urlParser';
