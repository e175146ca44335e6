// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Offer} from '../shared/requests.types';

export type PromotionsGetPromotionsDetailsV2Document = TypedDocumentNode<
  {promotions_getPromotionsDetailsV2: OfferDetails | null},
  {offerPgId?: string | null}
>;

export type OfferDetails = Offer & {
  listingCount: number | null;
  forbiddenActions: string[] | null;
  isReOptinEligible: boolean | null;
  templateOfferId: string | null;
  offerTitle: string | null;
  channelConstraint: {
    channel: {
      channelType: string | null;
      description: string | null;
      includes: Array<{key: string | null; values: string[] | null}> | null;
      excludes: Array<{key: string | null; values: string[] | null}> | null;
    } | null;
  } | null;
  attachContext: {productGroups: Array<{id: string | null}> | null} | null;
};

export type PromotionsGetPromtionsTnCDocument = TypedDocumentNode<
  {promotions_getPromtionsTnC: {id: string | null; tnc: string | null} | null},
  {offerPgId?: string | null}
>;
