import {MakeRequest, readReply} from '@/runtime/net';

export interface TaxationCode {
  code: string;
  description?: string | null;
}

interface CodesOf {
  /** The listing, the product or the kind of product that the codes are for. */
  listing_id?: string;
  product_id?: string;
  vertical?: string;
}

interface HsnCodes {
  recommendations?: {hsn_code: number | string; description?: string | null}[] | null;
}

interface TaxCodes {
  taxCodes?: {tag_id: string; description?: string | null}[] | null;
}

export const fetchHsnCodes = async (params: CodesOf) =>
  readReply(
    await MakeRequest<HsnCodes>({path: 'listings/hsn/recommendations', params}),
    ({recommendations}) =>
      (recommendations ?? []).map(({hsn_code, description}): TaxationCode => ({
        code: String(hsn_code),
        description,
      })),
  );

export const fetchTaxCodes = async () =>
  readReply(await MakeRequest<TaxCodes>({path: 'user/taxcode/recommendations'}), ({taxCodes}) =>
    (taxCodes ?? []).map(({tag_id, description}): TaxationCode => ({code: tag_id, description})),
  );
