import {gql} from '@/runtime/graphql';
import {type TkrGetOtcDocument} from './requests.types';

/** The codes that the seller and the courier's agent exchange with the parcels. */
export const GET_OTC: TkrGetOtcDocument = gql`
  query tkr_getOTC($locationId: String!, $flow: String!) {
    otcDetails: tkr_getOTC(locationId: $locationId, flow: $flow) {
      location_id
      has_error
      error_code
      otc_details {
        ...OtcDetail
      }
    }
  }
  fragment OtcDetail on HomeOtcDetail {
    type
    flow
    otc
  }
`;
