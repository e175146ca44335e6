import {type AttributeResponse, type SchemaField} from '@/kits/serverForm';
import {dataOf, MakeRequest, type Optional} from '@/runtime/net';
import {fetchProduct} from '../product/requests';

const path = '/listings/details/listing_attributes';

type ListingForm = Optional<{
  attributes: SchemaField[];
  server_data: Record<string, unknown>;
}>;

/** What has to be said to sell a product of the catalogue. */
export const fetchListingForm = (osn: string) => MakeRequest<ListingForm>({path, params: {osn}});

export interface NewListing {
  attributes_response: AttributeResponse[];
  ignore_warnings: false;
  server_data?: Record<string, unknown> | null;
}

export const createListing = (osn: string, body: NewListing) =>
  MakeRequest({
    method: 'post',
    changes: 'listings',
    path,
    params: {osn},
    body,
    isDone: async () => dataOf(await fetchProduct(osn)).already_selling ?? false,
  });
