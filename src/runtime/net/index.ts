export {apiPath} from './apiPath';
export {getBaseURL} from './baseURL';
export {sendChange} from './change';
export {createAPIClient, registerInstallation, withTokenRefresh} from './clients';
export {failedCall, refusedCall} from './http';
export {listMapConcatenator, type Concatenator, type ListMap} from './listMap';
export {masked} from './logger';
export {
  dataOf,
  ownWords,
  isGone,
  MakeRequest,
  type Optional,
  postForm,
  type RequestError,
  type RequestResult,
  sendCall,
  serverWords,
} from './MakeRequest';
export {mobileApiTarget} from './mapiHeaders';
export {readReply, readWith} from './readReply';
export {type Change, RequestFailure} from './request';
export {withRetries} from './retries';
export {changeRow, removeRow, renewRow} from './rows';
export {onSessionEnd} from './sessionEnd';
export {onNewTry, trying} from './tries';
export {onRepeat, underWay} from './underWay';
export {useAction} from './useAction';
export {useLoad, type Loaded, useLoadOnce} from './useLoad';
export {useLostAnswer} from './useLostAnswer';
export {usePaginationReq} from './usePaginationReq';
export {useRequest, type CallResult} from './useRequest';
