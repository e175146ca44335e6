// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type TkrGetOtcQueryVariables = {
  locationId: string;
  flow: string;
};

export type TkrGetOtcQuery = {
  otcDetails: {has_error: boolean | null; otc_details: Array<OtcDetail> | null} | null;
};

export type OtcDetail = {type: string; flow: string; otc: string | null};

export type TkrGetOtcDocument = TypedDocumentNode<TkrGetOtcQuery, TkrGetOtcQueryVariables>;
