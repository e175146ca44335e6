import {type Optional} from '@/runtime/net';
import {ISSUE_STATUS} from '@/ui/display';
import {type Fact, type SmartOrder} from './smartOrder';

/** Orders that are collected in one round, as the list of open orders tells them. */
export type SmartPicklistRecord = Optional<{
  pick_list_id: string;
  /** The size of its parcels. */
  type: string;
  created_at: string;
  total_shipments_count: number;
  pending_shipments_count: number;
  sidelined_shipments_count: number;
  active_shipments_label_created_count: number;
}>;

export interface SmartPicklist extends Pick<SmartOrder, 'badges'> {
  picklistId: string;
  creationDate: Fact['value'];
  totalOrders: Fact['value'];
  panels: Fact[];
}

export const transformPicklistData = (record: SmartPicklistRecord): SmartPicklist => ({
  badges: [{type: ISSUE_STATUS.SUCCESS, value: record.type ?? ''}],
  picklistId: record.pick_list_id ?? '',
  creationDate: record.created_at,
  totalOrders: record.total_shipments_count,
  panels: [
    {title: 'Pending', value: record.pending_shipments_count},
    {title: 'Sidelined', value: record.sidelined_shipments_count},
    {title: 'Label Ready', value: record.active_shipments_label_created_count},
  ],
});
