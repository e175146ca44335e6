import {gql} from '@/runtime/graphql';
import {type PaymentsTvgAppGetClaimCountsDocument} from './requests.types';

export const TVG_CLAIM_COUNTS: PaymentsTvgAppGetClaimCountsDocument = gql`
  query Payments_TVG_App_getClaimCounts {
    getClaimCounts {
      seller_claims {
        total
        state_counts {
          state
          count
        }
      }
      auto_processed_claims {
        source
        count
      }
    }
  }
`;
