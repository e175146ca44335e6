import {StyleSheet, View} from 'react-native';
import {FilterPanel, FilterSummary} from '@/kits/filters';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ProductListType} from '../shared/requests';
import {type PreSelectedFilters} from './filters';
import {MarketplaceButtons} from './MarketplaceButtons';
import {ProductRequestList} from './ProductRequestList';
import {tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {useProductRequests} from './useProductRequests';

interface ProductListTabProps {
  type: ProductListType;
  preSelectedFilters: PreSelectedFilters;
  deleteMode: boolean;
  onDeleteMode: () => void;
}

/** The requests of one type: how many there are on a marketplace, and the ways to fewer. */
export function ProductListTab({
  type,
  preSelectedFilters,
  deleteMode,
  onDeleteMode,
}: ProductListTabProps) {
  const requests = useProductRequests(type, preSelectedFilters);
  const {list, params, marketplace, setMarketplace, appliedFilters, chips, panel} = requests;
  const {loading, error, data} = list.request;
  const total = loading || error ? undefined : data?.total;
  // One tour leads over both tabs, and begins on the first.
  const steps = type === 'CREATE' ? tutorialSteps : undefined;
  return (
    <>
      <View style={styles.head}>
        <Row justify="space-between" style={styles.title}>
          <Row spacing={4}>
            <Text role="heading" fontWeight="bold" color={OvColors.Black}>
              Listings in Progress
            </Text>
            <Text color={OvColors.Black}>{`(${total ?? '---'})`}</Text>
          </Row>
          <MarketplaceButtons selected={marketplace} onChange={setMarketplace} />
        </Row>
        <FilterSummary
          filters={chips}
          appliedFilters={appliedFilters}
          onShowFilters={panel.open}
          onChange={chip => {
            requests.toggleChip(chip);
            tracker.target('Status_Chip').click();
          }}
          tutorialStep={steps?.filters}
        />
      </View>
      <ProductRequestList
        list={list}
        params={params}
        deleteMode={deleteMode}
        onLongPress={onDeleteMode}
        tutorialStep={steps?.listCard}
      />
      {panel.isOpen && <FilterPanel {...panel.props} />}
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    backgroundColor: OvColors.White,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  title: {paddingTop: 12, paddingHorizontal: 12},
});
