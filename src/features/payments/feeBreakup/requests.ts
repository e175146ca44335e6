/*
 * Declares the reply with marketplace fees or taxes and the request for it. One record type serves
 * both kinds, and fee_key decides which is asked for.
 */
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type Amount} from '@/ui/format';

export type MpFeeItem = Optional<{
  display_name: string;
  value: Amount;
  description_text: string;
  column_titles: {value: Amount}[];
  /**
   * A list of lines, each a list of cells in the order of column_titles.
   */
  table_items: {value: Amount}[][];
}>;

export type TaxSection = Optional<{
  display_name: string;
  fee_amount: Amount;
  tax_amount: Amount;
  table_items: {key: string; value: Amount}[];
}>;

/** The marketplace's fees, or the taxes on them: the reply to one has nothing of the other's. */
export type FeeRecord = Optional<{
  fee_description_list: (MpFeeItem | null)[];
  summary_text: string;
  summary_value: Amount;

  shipped_from: string;
  shipped_to: string;
  tax_description_list: (TaxSection | null)[];
  summary_fee_amount: Amount;
  summary_tax_amount: Amount;
}>;

type FeeReply = Optional<{response: FeeRecord}>;

/**
 * fee_key is sent twice: as the last part of the path and again among the params, which go out
 * whole.
 */
export const fetchFeeBreakup = (params: Record<string, string>) =>
  MakeRequest<FeeReply>({
    path: apiPath`payments/transactions/details/fee_breakup/${params.fee_key ?? ''}`,
    params,
  });
