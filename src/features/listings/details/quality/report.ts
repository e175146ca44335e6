import {registerPage} from '@/runtime/analytics';

const events = {
  SHOW_COMPARISON_WITH_TOP_COMPETITORS: 'Viewed Current Performance from Quality Tab [QI]',
  VIEWED_INSIGHT_DETAILS: 'Viewed Insight Details on Quality Tab[QI]',
  CLICKED_ONINSIGHT_CARD_ON_QUALITY_TAB: 'Clicked on Insight Card on Quality Tab [QI]',
  RECOMMENDATION_ADOPTION: 'Click on Recommendation Adoption on Quality Tab [QI]',
};

const tracker = registerPage('Listings', 'Tabs');

/** These events are known by their labels: none has a target. */
export const report = (event: keyof typeof events, params: object) =>
  tracker.target('', events[event], params).click();
