import {type Area} from '../../area';

const upToDate = () => ({is_immediate: false});

/** Checks for a newer version of the app, and the app store's own answer. */
export const updates: Area = {
  appRoutes: {
    'GET /device/immediate_update': upToDate,
    'GET /device/immediate_update/ios': upToDate,
  },
  publicRoutes: {
    'GET /lookup': () => ({resultCount: 1, results: [{version: '21.0.0'}]}),
  },
};
