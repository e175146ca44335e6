import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';
import {type Amount} from '@/ui/format';

/** A payment that was made to the seller. */
export type Settlement = Optional<{
  settlement_id: string;
  payment_date_display: string;
  settlement_type: string;
  amount: Amount;
  action_link: string;
}>;

type SettlementPage = Optional<{
  settlements: Settlement[];
  has_more: boolean;
  next_page_id: string;
  total_count: number;
}>;

export const fetchSettlementsData = (
  page_id: string | null,
  period: {start_date?: string; end_date?: string},
) =>
  MakeRequest<SettlementPage>({
    path: 'payments/settlements/',
    params: {...period, page_id, batch_size: 10},
  });

export const settlementList = {
  concatenator: listMapConcatenator({
    getList: (page: SettlementPage) => page.settlements,
    getItemId: ({settlement_id}) => settlement_id ?? '',
    getTotal: page => page.total_count,
    hasMore: page => page.has_more,
  }),
  getPageId: (page: SettlementPage) => page.next_page_id,
};
