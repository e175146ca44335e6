import {LISTING_STATUS} from '@/kits/listings';
import {isRecord, readRecord} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {type RecommendationCard, type RecommendationPanel} from './requests';
import {targets, tracker} from './targets';

/** Cards about one kind of recommendation, and the tab of the listings list that has them. */
const recommendationTabs: Readonly<Record<string, string | undefined>> = {
  price_recommendation_card: 'PRICE_RECOMMENDATION',
  stock_recommendation_card: 'STOCK_RECOMMENDATION',
  minimum_order_quanity_card: 'MINOQ_RECOMMENDATION',
};

const tabOf = ({key}: RecommendationCard) => recommendationTabs[key];

/** Whether a press leads on; other cards open to show their groups. */
export const leadsOn = (card: RecommendationCard): boolean =>
  Boolean(card.requestParam || tabOf(card));

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const report = (name: string) => tracker.target(`${targets.RECOMMENDATION}_${name}`).click();

/** Where recommendation cards and the groups in them lead, as the server says. */
export function useCardLinks() {
  const [, {goToGrowth, goToListings, goToPriceRecommendations}] = useAppNavigator();

  const openCard = (card: RecommendationCard) => {
    report(card.key);
    const tabKey = tabOf(card);
    if (tabKey)
      goToListings({
        screen: 'ListingsList',
        params: {status: LISTING_STATUS.ACTIVE, title: 'Active', tabKey},
      });
    else
      goToListings({
        screen: 'OffStoreListing',
        params: {preSelectedFilters: card.requestParam ?? undefined},
      });
  };

  const openPanel = ({key, title, pageName, requestParam}: RecommendationPanel) => {
    report(title || key);
    const {status, label, searchFilter} = readRecord(requestParam) ?? {};
    const preSelectedFilters = isRecord(searchFilter) ? searchFilter : {};
    const {filter, subfilter} = preSelectedFilters;
    const tag = filter === 'ALL_PRODUCTS' ? 'ALL' : textOf(filter);
    if (pageName === 'PRICE_RECOMMENDATION') {
      goToPriceRecommendations({screen: 'RecoList', params: {insightTag: tag}});
    } else if (pageName === 'ZENTIQ') {
      goToGrowth({screen: 'Zentiq', params: {initialTag: tag, initialRecoType: textOf(subfilter)}});
    } else {
      goToListings({
        screen: 'ListingsList',
        params: {
          status: textOf(status),
          title: textOf(label),
          // As a text it stands in a browser's address, and outlasts a reload.
          preSelectedFilters: JSON.stringify(preSelectedFilters),
        },
      });
    }
  };
  return {openCard, openPanel};
}
