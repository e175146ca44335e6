// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Offer} from '../shared/requests.types';

export type PromotionsGetPromotionsListV2Document = TypedDocumentNode<
  {promotions_getPromotionsListV2: {hasMore: boolean | null; list: Offer[] | null} | null},
  {
    viewType?: string | null;
    pageNo?: number | null;
    offset?: number | null;
    onlyRecommended?: boolean | null;
    excludePrebookOffers?: boolean | null;
    includeOfferTemplates?: boolean | null;
    tagName?: string | null;
    uiEventFilters?: Array<string | null> | null;
    categories?: Array<string | null> | null;
  }
>;
