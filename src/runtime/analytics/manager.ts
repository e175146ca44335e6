import {AnalyticsManager} from './AnalyticsManager';
import {mixPanelClient} from './mixPanelClient';
import {moEngageClient} from './moEngageClient';
import {PageTracker} from './PageTracker';
import {quilloClient} from './quilloClient';
import {type ClientTag} from './types';

export const analyticsManager = new AnalyticsManager([
  quilloClient,
  mixPanelClient,
  moEngageClient,
]);

/** The tracker of a page. Without tags its events go to Quillo and Mixpanel. */
export const registerPage = (
  screenName: string,
  page: string,
  pageParams?: object,
  clientTags?: readonly ClientTag[],
): PageTracker => new PageTracker(analyticsManager, {screenName, page}, pageParams, clientTags);
