import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';
import {type Amount} from '@/ui/format';

export type PaymentTransaction = Optional<{
  title: string;
  attributes: {key: string; value: string}[];
  amount: Amount;
  settlement_type: string;
  label: string;
  image_url: string;
  action_link: string;
}>;

interface ServiceType {
  key: string;
  value: string;
}

export type PaymentsSummary = Optional<{
  settlement_amount: Amount;
  settlement_date_display: string;
  service_types: ServiceType[];
}>;

export type TransactionPage = Optional<{
  transactions: PaymentTransaction[];
  payments_summary: PaymentsSummary;
  has_more: boolean;
  next_page_id: string;
  count: number;
}>;

export const fetchTransactionsListData = (
  page_id: string | null,
  payment: Record<string, string>,
) =>
  MakeRequest<TransactionPage>({
    path: 'payments/transactions/',
    params: {...payment, page_id, batch_size: 10},
  });

export const transactionList = {
  concatenator: listMapConcatenator({
    getList: (page: TransactionPage) => page.transactions,
    // Two of the same title are two payments; the same row can also come in two pages.
    getItemId: row => JSON.stringify(row),
    getData: page => page.payments_summary,
    getTotal: page => page.count,
    hasMore: page => page.has_more,
  }),
  getPageId: (page: TransactionPage) => page.next_page_id,
};
