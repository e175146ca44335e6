/*
 * Declares the shape of a transaction's details and the request that fetches them.
 */
import {MakeRequest, type Optional} from '@/runtime/net';
import {type Amount} from '@/ui/format';

export type DetailRow = Optional<{
  values: Amount[];
  /** Closes the table with a sum. */
  summary: boolean;
  /** To the fees or taxes behind the row. */
  action_link: string;
}>;

export type DetailCard = Optional<{title: string; column_names: string[]; rows: DetailRow[]}>;

export type TransactionRecord = Optional<{
  image_url: string;
  label: string[];
  title: string;
  sub_title: string;
  /**
   * An entry may itself be null, so readers check it before they take its key.
   */
  attributes: (Optional<{key: string; value: Amount}> | null)[];
  settlement_type: string;
  amount: Amount;
  actions: Optional<{action_text: string; action_link: string}>[];
  cards: DetailCard[];
}>;

type TransactionReply = Optional<{page_title: string; response: TransactionRecord}>;

/**
 * Passes the params on unchanged. The record arrives one level down, under response, which may be
 * absent like the rest.
 */
export const fetchTransactionDetail = (params: Record<string, string>) =>
  MakeRequest<TransactionReply>({path: 'payments/transactions/details/', params});
