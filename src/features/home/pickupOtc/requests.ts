import {gql, type TypedDocumentNode} from '@apollo/client';

/** A code that the seller and the courier's agent exchange with the parcels. */
export interface OtcDetail {
  /** The size of the parcels. */
  type: 'LARGE' | 'NON_LARGE' | (string & {});
  /** Away from the seller, or back. */
  flow: 'FORWARD' | 'RETURN' | (string & {});
  otc: string | null;
}

interface Otc {
  otcDetails: {has_error: boolean | null; otc_details: OtcDetail[] | null} | null;
}

export const GET_OTC: TypedDocumentNode<Otc, {locationId: string; flow: string}> = gql`
  query tkr_getOTC($locationId: String!, $flow: String!) {
    otcDetails: tkr_getOTC(locationId: $locationId, flow: $flow) {
      has_error
      otc_details {
        type
        flow
        otc
      }
    }
  }
`;
