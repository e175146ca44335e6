import {useState} from 'react';
import {appLink} from '@/runtime/links';
import {useReturn} from '@/runtime/renewal';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {type DataListRow} from '../dataList/rows';
import {getPromotionDeeplinkPath} from './promotionLink';
import {GET_PROMOTION_COHOT_QUERY, GET_PROMOTIONS_CONFIG_QUERY, THEME_DATA_QUERY} from './requests';
import {type OfferTheme} from './requests.types';

/** The group of all sellers who are in no special one. */
const DEFAULT_COHORT = 'DEFAULT-COHORT';

/** An offer to one group of sellers, as the configuration writes it. */
interface CohortOffer {
  OfferTitle: string | null;
  OfferCallout: string | null;
  ctaAction: string | null;
}

const themeRow = ({tag_name}: OfferTheme): DataListRow => ({
  type: 'info',
  title: tag_name,
  ctaLink: appLink('promotions', {tagName: tag_name}),
});

const cohortRow = ({OfferTitle, OfferCallout, ctaAction}: CohortOffer): DataListRow => ({
  type: 'info',
  title: OfferTitle,
  secondaryData: OfferCallout,
  ctaLink: getPromotionDeeplinkPath(ctaAction),
});

const byPriority = (one: OfferTheme, other: OfferTheme) =>
  (other.priority ?? 0) - (one.priority ?? 0);

/** The sales that are not over, and the lists of offers that are for this seller. */
export function useOffers() {
  const [themes] = useGetWidgetData({
    query: THEME_DATA_QUERY,
    params: {context: 'OFFER_HOME_PAGE'},
    parser: answer => answer.promotions_getPromotionsTags?.promotionTags,
  });
  const [config] = useGetWidgetData({
    query: GET_PROMOTIONS_CONFIG_QUERY,
    params: {bucket: 'seller-dashboard-promotions-config'},
    parser: answer => answer.promotions_getPromotionsConfigV2?.promotionConfig?.offerWidgetConfig,
  });
  const [groups] = useGetWidgetData({
    query: GET_PROMOTION_COHOT_QUERY,
    params: {},
    parser: answer => answer.promotions_getPromotionsCohorts?.promotionCohorts,
  });
  const sources = [themes, config, groups];
  // A sale that ends under the seller's eyes stays to say so.
  const [since, setSince] = useState(Date.now);
  useReturn(() => setSince(Date.now()));

  const widget = config.widgetParsedData;
  const isToCome = (time: number | null) => Boolean(time && time * 1000 > since);
  const sales = widget?.events?.filter(
    ({saleStartTime, saleEndTime}) => isToCome(saleStartTime) || isToCome(saleEndTime),
  );

  const cohorts = groups.widgetParsedData ?? [];
  const tags = themes.widgetParsedData ?? [];
  const themeRows = cohorts.includes(DEFAULT_COHORT)
    ? [...tags]
        .sort(byPriority)
        .filter(({tag_name}) => tag_name !== 'All Offers')
        .map(themeRow)
    : [];
  const cohortOffers = (widget?.cohortOffers ?? {}) as Record<string, CohortOffer[] | null>;
  const cohortLists = Object.entries(cohortOffers)
    .filter(([name]) => name !== DEFAULT_COHORT && cohorts.includes(name))
    .map(([, offers]) => (offers ?? []).map(cohortRow));
  return {
    sales: sales ?? [],
    lists: [themeRows, ...cohortLists].filter(rows => rows.length > 0),
    loading: sources.some(({loading}) => loading),
    error: sources.some(({error}) => error),
  };
}
