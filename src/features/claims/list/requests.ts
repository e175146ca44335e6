import {pagedList} from '@/kits/pagedList';
import {gql} from '@/runtime/graphql';
import {type PaymentsTvgAppGetTvgClaimsDocument} from './requests.types';

const GET_TVG_CLAIMS: PaymentsTvgAppGetTvgClaimsDocument = gql`
  query Payments_TVG_App_getTvgClaims($filter: TvgClaimFilter, $pagination: TvgClaimPagination!) {
    getTvgClaims(filter: $filter, pagination: $pagination) {
      has_more
      claims {
        return_type
        return_id
        claim_type
        warehouse_code
        product_price
        approved_amount
        claim_id
        sku
        product_details
        product_image
        order_item_id
        incident_id
        status
        order_id
        created_at
        updated_at
      }
    }
  }
`;

export const claims = pagedList(GET_TVG_CLAIMS, {
  field: 'getTvgClaims',
  rows: 'claims',
  getItemId: ({claim_id}) => claim_id,
  pageSize: 10,
  getPageVariables: (starting_page, page_size) => ({pagination: {starting_page, page_size}}),
  getHasMore: page => page.has_more,
});
