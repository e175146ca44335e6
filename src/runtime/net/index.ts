export {apiPath} from './apiPath';
export {getBaseURL} from './baseURL';
export {createAPIClient, mapiClient, registerInstallation, withTokenRefresh} from './clients';
export {listMapConcatenator, listRows, type Concatenator, type ListMap} from './listMap';
export {masked} from './logger';
export {
  MakeRequest,
  type Optional,
  postForm,
  type RequestError,
  type RequestResult,
} from './MakeRequest';
export {getGlobalProps, getMapiHeaders, mobileApiTarget} from './mapiHeaders';
export {readReply} from './readReply';
export {RequestFailure, type APIClient, type Reply, type RequestConfig} from './request';
export {onSessionEnd} from './sessionEnd';
export {type CacheOptions} from './requestCache';
export {useAction} from './useAction';
export {useLoad, type Loaded} from './useLoad';
export {usePaginationReq, type PaginationReqState} from './usePaginationReq';
export {
  useRequest,
  type CallResult,
  type RequestActions,
  type RequestOptions,
  type RequestState,
} from './useRequest';
