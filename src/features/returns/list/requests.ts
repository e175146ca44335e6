import {type ReturnItem} from '@/kits/returns';
import {gql, query} from '@/runtime/graphql';
import {MakeRequest, type Optional, type RequestResult} from '@/runtime/net';
import {getDateString} from '@/ui/format';
import {readArrivingReturn} from './readArrivingReturn';
import {type PostReturnsGetReturnsDataDocument} from './requests.types';

export type ReturnsPage = Optional<{
  returns: ReturnItem[];
  has_more: boolean;
  total_count: number;
}>;

interface ReturnsQuery {
  return_status: 'IN_PROGRESS' | 'COMPLETED';
  search_term?: string;
}

export const fetchReturns = (batch_no: number, query: ReturnsQuery) =>
  MakeRequest<ReturnsPage>({path: 'returns', params: {...query, batch_no, batch_size: 10}});

const GET_RETURNS: PostReturnsGetReturnsDataDocument = gql`
  query Post_returns_getReturnsData(
    $nextPage: String
    $page_size: String
    $return_status: String
    $return_substatus: String
    $sellerType: String
    $filterByFullfillment: [String]
    $filterByReturnType: [String]
    $locationId: String
    $out_for_delivery: OutForDelivery
    $promise_breach: String
  ) {
    returnsData: returns_getReturns(
      nextPage: $nextPage
      page_size: $page_size
      return_status: $return_status
      return_substatus: $return_substatus
      sellerType: $sellerType
      filterByFullfillment: $filterByFullfillment
      filterByReturnType: $filterByReturnType
      locationId: $locationId
      out_for_delivery: $out_for_delivery
      promise_breach: $promise_breach
    ) {
      has_more
      total_count
      returns {
        ...ArrivingReturn
      }
    }
  }
  fragment ArrivingReturn on ReturnsItem {
    total_value
    return_id
    user_comment
    requested_date
    completed_date
    return_type
    return_reason
    sub_reason
    tracking_id
    request_type
    service_profile
    requested_date_display
    completed_date_display
    return_actions
    listing {
      listing_id
      osn
      sku_id
      title
      sub_title
      brand
      product_images {
        url
      }
      image_url
    }
    order {
      quantity
      delivered_date
      order_item_id
      order_id
      order_item_unit_id
      return_item_unit_id
      delivered_date_display
    }
  }
`;

/** What the marketplace's own courier brings to one warehouse today. */
export async function fetchReturnsReachingToday(
  pageNo: number,
  locationId: string,
): Promise<RequestResult<ReturnsPage>> {
  const today = getDateString(new Date());
  const variables = {
    nextPage: String(pageNo),
    page_size: '10',
    return_status: 'reaching_today',
    return_substatus: 'out_for_delivery',
    sellerType: 'ORVANTA',
    filterByFullfillment: ['non_sl'],
    out_for_delivery: {from_date: today, to_date: today},
    locationId,
  };
  const {data, error} = await query(GET_RETURNS, variables);
  if (error) return {error};
  const page = data.returnsData;
  return {data: {...page, returns: page?.returns?.map(readArrivingReturn)}};
}
