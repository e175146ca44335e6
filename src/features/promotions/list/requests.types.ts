// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type Offer} from '../shared/requests.types';

export type PromotionsGetPromotionsListV2QueryVariables = {
  viewType?: string | null | undefined;
  pageNo?: number | null | undefined;
  offset?: number | null | undefined;
  onlyRecommended?: boolean | null | undefined;
  excludePrebookOffers?: boolean | null | undefined;
  includeOfferTemplates?: boolean | null | undefined;
  tagName?: string | null | undefined;
  uiEventFilters?: Array<string | null | undefined> | null | undefined;
  categories?: Array<string | null | undefined> | null | undefined;
};

export type PromotionsGetPromotionsListV2Query = {
  promotions_getPromotionsListV2: {hasMore: boolean | null; list: Array<Offer> | null} | null;
};

export type PromotionsGetPromotionsDetailsV2QueryVariables = {
  offerPgId?: string | null | undefined;
};

export type PromotionsGetPromotionsDetailsV2Query = {
  promotions_getPromotionsDetailsV2: {
    offerId: string;
    listingCount: number | null;
    participationStatus: string | null;
    forbiddenActions: Array<string> | null;
    managedListing: {
      fileStatus: {validateStatus: string | null; updateStatus: string | null} | null;
    } | null;
  } | null;
};

export type PromotionsGetPromotionsListV2Document = TypedDocumentNode<
  PromotionsGetPromotionsListV2Query,
  PromotionsGetPromotionsListV2QueryVariables
>;

export type PromotionsGetPromotionsDetailsV2Document = TypedDocumentNode<
  PromotionsGetPromotionsDetailsV2Query,
  PromotionsGetPromotionsDetailsV2QueryVariables
>;
