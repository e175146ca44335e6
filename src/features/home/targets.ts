import {registerPage} from '@/runtime/analytics';

/** What a seller did on the home screen, as the reports call it. */
export const labels = {
  GRAPH: 'Clicked HP Sales graph - mobile',
  KPI: 'Clicked HP KPI - mobile',
  VIDEO_WIDGET: 'Played learning video - mobile',
  BANNER: 'Clicked marketing banner - new homepage',
  CRITICAL_ACCOUNT_WIDGET: 'Clicked Account Action alert - new homepage',
  BIZ_NOTIFICATION_WIDGET: 'Clicked business alert - new homepage',
  SELECTION_INSIGHT_WIDGET: 'Clicked selection insights - new homepage',
  SELECTION_INSIGHT_LOADED: 'Selection Insights Widget Loaded',
  GAMIFICATION_WIDGET: 'Clicked GAMF view details on homepage widget',
  GAMIFICATION: 'Viewed GAMF widget',
  PRICE_RECO_WIDGET: 'Visited pricing recommendation - mobile',
  BRIVO_INSIHGT_WIDGET: 'Clicked Brivo Insight Widget - new homepage',
  VIEWED_RETRORA_STORY: 'Viewed_retrora_story_2024',
  SELLER_RETRORA_CTA: 'clicked_retrora_story_CTA_2024',
  OTC_WIDGET_GET_OTC: 'Clicked HP Generate OTC - mobile',
  OTC_CHANGE_LOCATION: 'Clicked HP Change OTC location - mobile',
  OTC_SELECT_LOCATION: 'Clicked HP Select OTC location - mobile',
  OTC_KNOW_MORE: 'Clicked HP OTC Know more - mobile',
};

export const homepageTracker = registerPage('Homepage', 'Homepage', {}, ['MIXPANEL']);

/** Reports what the seller pressed, by one of the labels. */
export const reportClick = (label: string, params?: object) =>
  homepageTracker.target('', label, params).click();
