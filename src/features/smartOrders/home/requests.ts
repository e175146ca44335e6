import {type InsightsCardData} from '@/kits/insightsCard';
import {apiPath, MakeRequest, type Optional, type RequestResult} from '@/runtime/net';
import {inWarehouse} from '../list/requests';

export type SmartOrderAlert = InsightsCardData & Optional<{deepLink: string}>;

export type CurrentOrdersMeta = Optional<{
  /** The summary is of the one with the lowest `order`. */
  orderTypes: {key: string; order: number}[];
  alertList: SmartOrderAlert[];
}>;

export type OrderStatusRow = Optional<{
  key: string;
  title: string;
  description: string;
  count: number | string;
  clickable: boolean;
  actionLink: string;
}>;

export interface OrderStatusSummary {
  key: string;
  /** What there is in all, and then its parts. */
  orderStatus?: OrderStatusRow[] | null;
}

export const fetchCurrentOrdersMetaData = (warehouseId: string) =>
  MakeRequest<CurrentOrdersMeta>({
    path: 'orders/smart/currentOrders',
    headers: inWarehouse(warehouseId),
  });

type SummaryReply = Optional<{orderSummaries: OrderStatusSummary[]}>;

/** Nothing is asked for while the type isn't known, or where the server has none. */
export const fetchCurrentOrdersSummary = async (
  warehouseId: string,
  orderType?: string,
): Promise<RequestResult<SummaryReply>> =>
  orderType === undefined
    ? {data: {}}
    : MakeRequest({
        path: apiPath`orders/smart/currentOrders/${orderType}`,
        headers: inWarehouse(warehouseId),
      });
