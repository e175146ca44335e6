import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {RefreshControl} from 'react-native';
import {type SmartOrdersScreens} from '@/routes';
import {useLoad} from '@/runtime/net';
import {useLastKnown} from '@/runtime/storage';
import {sortByOrder} from '@/runtime/util';
import {Failure, Loader, RefreshFailure} from '@/ui/display';
import {counted} from '@/ui/format';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {AlertStrip} from './AlertStrip';
import {getScreen} from './getScreen';
import {
  type CurrentOrdersMeta,
  fetchCurrentOrdersMetaData,
  fetchCurrentOrdersSummary,
  type OrderStatusSummary,
} from './requests';
import {SummaryCard} from './SummaryCard';
import {tracker} from './targets';

const firstTypeOf = (meta: CurrentOrdersMeta | null) => sortByOrder(meta?.orderTypes).at(0)?.key;

/** Only the headlines count: the other rows are their parts. */
export const getTotalOrderCount = (summaries: OrderStatusSummary[]): number =>
  summaries.reduce(
    (total, {orderStatus}) => total + (parseInt(`${orderStatus?.[0]?.count}`, 10) || 0),
    0,
  );

/** What a warehouse has to do now: what is urgent, and how many orders stand where. */
export function CurrentOrders({warehouseId}: {warehouseId: string}) {
  const {navigate} = useNavigation<NavigationProp<SmartOrdersScreens>>();
  const meta = useLoad(fetchCurrentOrdersMetaData, warehouseId);
  // With the type of the last time the summary is asked for beside the alerts, not after them.
  const known = useLastKnown('smart_orders', meta.data);
  const summary = useLoad(fetchCurrentOrdersSummary, warehouseId, firstTypeOf(known));
  const [refreshing, setRefreshing] = useState(false);
  const summaries = summary.data?.orderSummaries ?? [];

  const refresh = async () => {
    setRefreshing(true);
    await Promise.all([meta.reload(), summary.reload()]);
    setRefreshing(false);
  };

  /** Reports by the filter unless another name is given. A link that leads nowhere does nothing. */
  const openList = (link: string | null | undefined, target: string, name?: string) => {
    const list = getScreen(link);
    if (!list) return;
    tracker.target(`${target}_${name ?? list.filter}`).click();
    navigate(list.screenName, {filter: list.filter, warehouseId});
  };

  return (
    <Page.Body
      loading={meta.loading}
      error={meta.data ? null : meta.error}
      onRetry={() => void refresh()}>
      <Page.Scroll
        refreshControl={
          <RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />
        }>
        <RefreshFailure of={meta.error ? meta : summary} />
        <AlertStrip
          alerts={meta.data?.alertList ?? []}
          onPress={({deepLink}) => openList(deepLink, 'Alert_Card')}
        />
        {summary.loading ? (
          <Loader />
        ) : summary.error && !summary.data ? (
          <Failure onRetry={summary.reload} />
        ) : (
          <>
            <Text type={TextType.TITLE} fontWeight="bold" style={{marginVertical: 8}}>
              {counted(getTotalOrderCount(summaries), 'Order')}
            </Text>
            {summaries.map(({key, orderStatus}) => (
              <SummaryCard
                key={key}
                rows={orderStatus ?? []}
                onPress={row => openList(row.actionLink, 'Summary_Cards', `${key}_${row.key}`)}
              />
            ))}
          </>
        )}
      </Page.Scroll>
    </Page.Body>
  );
}
