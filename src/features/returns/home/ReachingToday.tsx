import {StyleSheet} from 'react-native';
import {type ActiveWarehouse} from '@/kits/pickupLocations';
import {Failure, Loader} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {EmptyList} from '@/ui/lists';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {fetchReturnsReachingToday} from '../list/requests';
import {ReturnList} from '../list/ReturnList';
import {tracker} from './targets';

/** What comes back today to one of the seller's warehouses. */
export function ReachingToday({warehouses}: {warehouses: ActiveWarehouse}) {
  const {loading, error, active, reload} = warehouses;
  if (loading) return <Loader />;
  if (!active) return error ? <Failure onRetry={reload} /> : <EmptyList />;
  return (
    <ReturnList
      // With another warehouse it begins anew: no parcel of the last one may be taken for one of this.
      key={active.id}
      fetchPage={fetchReturnsReachingToday}
      query={active.id}
      tracker={tracker}
      Banner={OrvantaExclusive}
      showsTotal
    />
  );
}

/** Sellers are asked to count what the courier hands over. */
const OrvantaExclusive = ({total}: {total?: number}) => (
  <Row justify="center" style={styles.banner}>
    <ImageIcon
      source={{uri: RemoteImages.RETURNS_ARRIVING}}
      width={32}
      height={32}
      style={styles.icon}
    />
    <Column style={styles.texts}>
      {total !== undefined && (
        <Text>
          Expected Trundo returns: <Text fontWeight="600">{total}</Text>.
        </Text>
      )}
      <Text>Please check the count of returns physically delivered.</Text>
    </Column>
  </Row>
);

const styles = StyleSheet.create({
  banner: {
    marginTop: 5,
    marginHorizontal: 10,
    borderRadius: 8,
    backgroundColor: OvColors.GreenLight,
  },
  icon: {margin: 10},
  texts: {maxWidth: '85%', flexShrink: 1, paddingVertical: 8, paddingRight: 10},
});
