export {newTrace as newTraceInstance} from '@/platform/firebase';
export {
  errorReportingTrackLoginEvent,
  errorReportingTrackScreenChange,
  errorReportingTrackSignupEvent,
  logEvent,
  logUserProperty,
  reportCaughtError,
} from './errorReporting';
export {analyticsManager, registerPage} from './manager';
export {updateUserProperty} from './mixPanelClient';
export {type PageTracker} from './PageTracker';
export {useErrorReportingAttributes} from './useErrorReportingAttributes';
export {useScreenTracking, withScreenTracking} from './withScreenTracking';
