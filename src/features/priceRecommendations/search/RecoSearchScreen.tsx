import {useState} from 'react';
import {View} from 'react-native';
import {
  priceRecoPageTracker,
  priceRecoTargets,
  PriceRecoTrackingProvider,
  useRecoListTracker,
} from '@/kits/recommendations';
import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {type PriceRecommendationsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {ChipsFilter} from '@/ui/display';
import {OvColors} from '@/ui/theme';
import {FoundPrices} from '../shared/FoundPrices';

const fields = [
  {label: 'Product Title', field_name: 'title'},
  {label: 'SKU ID', field_name: 'sku_id'},
];

function RecoSearch() {
  const track = useRecoListTracker();
  const [field, setField] = useState(fields[0]);
  const [search, actions] = useSearchWithHistory('', 'metrics/price_reco/search');

  const report = (searchBy: string) =>
    track(priceRecoTargets.SEARCH, 'Price Reco Search Screen', 'Search Input Box', 'CLICK', {
      'Search Applied': search.value,
      'Search By': searchBy,
    });
  const submit = () => {
    report(field.label);
    actions.submit();
  };
  const filter = {
    filter_type: 'PARTIAL_TEXT_MATCH',
    field_name: field.field_name,
    values: [search.finalVal],
  };
  return (
    <SearchPage
      search={[search, {...actions, submit}]}
      placeholder="Search for Product Title / SKU ID">
      <FoundPrices
        filters={[filter]}
        cards={{showFullTitle: true}}
        pinned={
          // The cards pass below it.
          <View style={{backgroundColor: OvColors.White}}>
            <ChipsFilter
              variant="choice"
              options={fields.map(option => ({...option, selected: option === field}))}
              onChange={({label}, index) => {
                report(label);
                setField(fields[index]);
              }}
            />
          </View>
        }
      />
    </SearchPage>
  );
}

/** Finds recommended prices by product or SKU. */
function Screen({route}: ScreenProps<PriceRecommendationsScreens['RecoSearch']>) {
  const place = {...route.params?.initTrackingMeta, 'App Screen': 'Reco Search Screen'};
  return (
    <PriceRecoTrackingProvider initTrackingMeta={place}>
      <RecoSearch />
    </PriceRecoTrackingProvider>
  );
}
Screen.displayName = 'RecoSearchPage';

export default withScreenTracking(Screen, priceRecoPageTracker);
