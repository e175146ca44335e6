import {useGQLQuery} from '@/runtime/graphql';
import {type RequestError} from '@/runtime/net';
import {type OffersFilter} from '../list/PromotionsList';
import {THEME_DATA_QUERY, YOUR_OFFERS_COUNT} from './requests';

interface OfferChip {
  label: string;
  count: number | null;
  filter: OffersFilter;
}

export interface OfferChips {
  chips: OfferChip[];
  loading: boolean;
  error?: RequestError | null;
  retry?: () => void;
}

const allKinds = {
  onlyRecommended: false,
  excludePrebookOffers: false,
  includeOfferTemplates: true,
  uiEventFilters: [],
  categories: [],
};

/** The themes of offers that can be joined. */
export function useThemeChips(): OfferChips {
  const [{data, loading, error}, {fetch}] = useGQLQuery(THEME_DATA_QUERY, {
    variables: {context: 'OFFER_HOME_PAGE'},
  });
  const tags = data?.promotions_getPromotionsTags?.promotionTags ?? [];
  const chips = [...tags]
    .sort((one, other) => (other.priority ?? 0) - (one.priority ?? 0))
    .map(({tag_name, count}) => ({
      label: tag_name,
      count,
      filter: {
        ...allKinds,
        tagName: tag_name,
        viewType: 'ELIGIBLE',
        onlyRecommended: tag_name === 'Recommended Offers',
      },
    }));
  return {chips, loading, error, retry: () => void fetch()};
}

const states = [
  {name: 'opted_in', label: 'Opted-in', viewType: 'OPTED_IN'},
  {name: 'reopt_in', label: 'Opt-in Again', viewType: 'OPTED_OUT'},
  {name: 'opt_out_expired', label: 'Past Offers', viewType: 'EXPIRED'},
];

const asked = {data: states.map(({name, viewType}) => ({name, viewType}))};

/** The seller's own offers by how they stand. */
export function useOwnOfferChips(): OfferChips {
  const [{data, loading}] = useGQLQuery(YOUR_OFFERS_COUNT, {variables: asked});
  const counts = data?.promotions_getPromotionsCount?.promotionCounts;
  const chips = states.map(({name, label, viewType}) => ({
    label,
    count: counts ? (counts.find(({key}) => key === name)?.count ?? 0) : null,
    filter: {...allKinds, viewType},
  }));
  return {chips, loading};
}
