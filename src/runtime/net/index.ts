export {apiPath} from './apiPath';
export {getBaseURL} from './baseURL';
export {changesOf, changing, type SharedRecords} from './changes';
export {createAPIClient, registerInstallation, withTokenRefresh} from './clients';
export {listMapConcatenator, type Concatenator, type ListMap} from './listMap';
export {masked} from './logger';
export {
  MakeRequest,
  type Optional,
  postForm,
  type RequestError,
  type RequestResult,
} from './MakeRequest';
export {mobileApiTarget} from './mapiHeaders';
export {readReply} from './readReply';
export {RequestFailure} from './request';
export {onSessionEnd} from './sessionEnd';
export {useAction} from './useAction';
export {useLoad, type Loaded} from './useLoad';
export {usePaginationReq} from './usePaginationReq';
export {useRequest, type CallResult} from './useRequest';
