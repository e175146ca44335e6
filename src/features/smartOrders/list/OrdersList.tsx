import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ShipmentCard} from '@/kits/shipmentCard';
import {type SmartOrdersScreens} from '@/routes';
import {FilterChips} from '@/ui/display';
import {counted} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Pagination} from '@/ui/lists';
import {Text} from '@/ui/text';
import {PickListCard} from './PickListCard';
import {isPicklist, type SmartOrdersQuery} from './requests';
import {SmartOrderSummary} from './SmartOrderSummary';
import {useSmartOrdersList} from './useSmartOrdersList';

interface OrdersListProps extends Omit<SmartOrdersQuery, 'filter'> {
  /** The filter to begin with. */
  filter?: string;
  /** Hears the name of a filter that the seller presses. */
  onFilter: (name: string) => void;
  /** Stands beside the count. */
  ListHeaderComponent?: ReactNode;
}

/** Smart orders of one kind, filter by filter, or the picklists in which they are collected. */
export function OrdersList({
  filter: asked = '',
  onFilter,
  ListHeaderComponent,
  ...rest
}: OrdersListProps) {
  const {navigate} = useNavigation<NavigationProp<SmartOrdersScreens>>();
  const {list, filters, filter, choose, query} = useSmartOrdersList({...rest, filter: asked});
  const rows = list.helpers.getList();
  const total = list.request.data?.total;
  const noun = rows.some(isPicklist) ? 'Picklist' : 'Order';

  return (
    <>
      <FilterChips
        filterChips={{
          items: filters.map(({key, value, count}) => ({
            label: value,
            selected: key === filter,
            data: {count},
          })),
        }}
        onChipPress={({index, selectedLabel}) => {
          onFilter(selectedLabel);
          choose(filters[index].key);
        }}
      />
      <Pagination
        {...list}
        params={query}
        refreshOnMount
        ListHeaderComponent={
          total ? (
            <Row justify="space-between" style={styles.header}>
              <Text>{counted(total, noun)}</Text>
              {ListHeaderComponent}
            </Row>
          ) : null
        }
        renderItem={({item}) => {
          if (isPicklist(item)) {
            return <PickListCard picklist={item} warehouseId={rest.warehouseId} />;
          }
          const open = () => navigate('SmartOrderDetails', {order: item});
          return (
            <ShipmentCard aria-label="order card" onPress={open}>
              <SmartOrderSummary order={item} onPress={open} />
            </ShipmentCard>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({header: {minHeight: 44, paddingHorizontal: 12}});
