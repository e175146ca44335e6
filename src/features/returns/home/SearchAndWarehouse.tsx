import {StyleSheet} from 'react-native';
import {type ActiveWarehouse, WarehousePill} from '@/kits/pickupLocations';
import {useHasBottomTabs} from '@/runtime/remote';
import {SearchIcon} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {SearchBarDummy} from '@/ui/tabs';
import {OvColors} from '@/ui/theme';

interface SearchAndWarehouseProps {
  /** Missing where the seller has none to choose from here. */
  warehouses?: ActiveWarehouse;
  onSearch: () => void;
}

/** Above the returns. In the drawer's look the search is in the bar. */
export function SearchAndWarehouse({warehouses, onSearch}: SearchAndWarehouseProps) {
  const hasBottomTabs = useHasBottomTabs();
  if (!warehouses) {
    return (
      hasBottomTabs && <SearchBarDummy placeholder="Return/item/Tracking id" onPress={onSearch} />
    );
  }
  return (
    <Row spacing={8} style={styles.row}>
      {hasBottomTabs && (
        <PressableRow
          aria-label="Search returns"
          hitSlop={4}
          justify="center"
          onPress={onSearch}
          style={styles.search}>
          <SearchIcon size={20} />
        </PressableRow>
      )}
      <WarehousePill warehouses={warehouses} />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: 12, paddingVertical: 8},
  search: {width: 36, height: 36, borderRadius: 12, backgroundColor: OvColors.White},
});
