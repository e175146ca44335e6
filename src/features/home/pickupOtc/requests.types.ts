// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type TkrGetOtcDocument = TypedDocumentNode<
  {
    otcDetails: {
      location_id: string | null;
      has_error: boolean | null;
      error_code: string | null;
      otc_details: OtcDetail[] | null;
    } | null;
  },
  {locationId: string; flow: string}
>;

export type OtcDetail = {type: string; flow: string; otc: string | null};
