import {useState} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {appLink} from '@/runtime/links';
import {useReturn} from '@/runtime/renewal';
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
  const [themes] = useGQLQuery(THEME_DATA_QUERY, {variables: {context: 'OFFER_HOME_PAGE'}});
  const [config] = useGQLQuery(GET_PROMOTIONS_CONFIG_QUERY, {
    variables: {bucket: 'seller-dashboard-promotions-config'},
  });
  const [groups] = useGQLQuery(GET_PROMOTION_COHOT_QUERY);
  // A sale that ends under the seller's eyes stays to say so.
  const [since, setSince] = useState(Date.now);
  useReturn(() => setSince(Date.now()));

  const widget = config.data?.promotions_getPromotionsConfigV2?.promotionConfig?.offerWidgetConfig;
  const isToCome = (time: number | null) => Boolean(time && time * 1000 > since);
  const sales = widget?.events?.filter(
    ({saleStartTime, saleEndTime}) => isToCome(saleStartTime) || isToCome(saleEndTime),
  );

  const cohorts = groups.data?.promotions_getPromotionsCohorts?.promotionCohorts ?? [];
  const tags = themes.data?.promotions_getPromotionsTags?.promotionTags ?? [];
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
    requests: [themes, config, groups],
  };
}
