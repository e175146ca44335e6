import {type ComponentProps} from 'react';
import {type textMatch} from '@/kits/insightSearch';
import {priceSearch, RecoCards, usePriceRecoCards, useSellerTier} from '@/kits/recommendations';

type ListProps = Pick<
  ComponentProps<typeof RecoCards>,
  'pinned' | 'belowPinned' | 'ListEmptyComponent'
>;

interface FoundPricesProps extends ListProps {
  filters: ReturnType<typeof textMatch>[];
  /** How the cards are drawn. */
  cards: Parameters<typeof usePriceRecoCards>[0];
}

/** All recommended prices that pass the filters, page by page. */
export function FoundPrices({filters, cards, ...list}: FoundPricesProps) {
  const zorbel_tier = useSellerTier();
  return (
    <RecoCards
      {...list}
      {...usePriceRecoCards(cards)}
      list={priceSearch}
      params={{
        viewId: 'pr.insight_search_view_v2',
        searchFilters: {filter_by: filters, group_by: [], order_by: []},
        zorbel_tier,
      }}
    />
  );
}
