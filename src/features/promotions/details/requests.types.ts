// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type Offer} from '../shared/requests.types';

export type PromotionsGetPromotionsDetailsV2QueryVariables = {
  offerPgId?: string | null | undefined;
};

export type PromotionsGetPromotionsDetailsV2Query = {
  promotions_getPromotionsDetailsV2: OfferDetails | null;
};

export type OfferDetails = {
  listingCount: number | null;
  forbiddenActions: Array<string> | null;
  isReOptinEligible: boolean | null;
  templateOfferId: string | null;
} & Offer;

export type PromotionsGetPromtionsTnCQueryVariables = {
  offerPgId?: string | null | undefined;
};

export type PromotionsGetPromtionsTnCQuery = {
  promotions_getPromtionsTnC: {id: string | null; tnc: string | null} | null;
};

export type PromotionsGetPromotionsDetailsV2Document = TypedDocumentNode<
  PromotionsGetPromotionsDetailsV2Query,
  PromotionsGetPromotionsDetailsV2QueryVariables
>;

export type PromotionsGetPromtionsTnCDocument = TypedDocumentNode<
  PromotionsGetPromtionsTnCQuery,
  PromotionsGetPromtionsTnCQueryVariables
>;
