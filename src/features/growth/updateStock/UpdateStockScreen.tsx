import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type PickupLocation, useActiveWarehouse} from '@/kits/pickupLocations';
import {type GrowthScreens, type ScreenProps} from '@/routes';
import {useScreenTracking} from '@/runtime/analytics';
import {BackToList, useAppNavigator, useClose} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {CheckIcon} from '@/ui/icons';
import {Field, TextField} from '@/ui/inputs';
import {Container} from '@/ui/layout';
import {snackbar} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Select} from '@/ui/select';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

type UpdateStockProps = Required<NonNullable<GrowthScreens['UpdateStock']>>;

/** How much to keep where, before a recommendation is taken on. */
function UpdateStock({data, onSubmit, recoListPageTracker: tracker}: UpdateStockProps) {
  useScreenTracking(tracker);
  const close = useClose();
  const {stock: currentStock, recommended_stock} = data.enriched_attributes ?? {};
  const [stock, setStock] = useState(recommended_stock ?? undefined);
  const {warehouses, active, choose, ...request} = useActiveWarehouse();

  const submit = () => {
    if (!active) return snackbar.show({text: 'Please select a warehouse'});
    if (stock === undefined) return snackbar.show({text: 'Please enter the stock'});
    close(() => {
      tracker.target('Submit').click();
      onSubmit(active.id, stock);
    });
  };
  return (
    <TitledPage
      title="Update Stock"
      exit="cross"
      variant="form"
      request={{...request, data: active}}
      style={styles.page}
      actions={<Page.NavbarIcon Icon={CheckIcon} accessibilityLabel="Update" onPress={submit} />}>
      <Page.Scroll>
        <Field label="Recommended Stock">
          <TextField
            inputMode="numeric"
            value={stock === undefined ? '' : String(stock)}
            onChangeText={text => setStock(Number(text.replace(/\D/g, '')))}
          />
        </Field>
        <Container style={styles.note}>
          <Text>
            Based on your past sales, add the recommended stock count so that you have stock for the
            next 25 days sale
          </Text>
        </Container>
        <Field label={`Your Current Stock: ${counted(currentStock, 'unit')}`}>
          <Text color={OvColors.Gray4}>No of items you have in your stock</Text>
        </Field>
        <Field label="Select Warehouse Location">
          <Select<PickupLocation, 'SINGLE_STRICT'>
            title="Select Warehouse Location"
            selectionType="SINGLE_STRICT"
            options={warehouses}
            value={active}
            onChange={choose}
          />
        </Field>
      </Page.Scroll>
    </TitledPage>
  );
}

type Props = ScreenProps<GrowthScreens['UpdateStock']>;

export default function UpdateStockScreen({route}: Props) {
  const {data, onSubmit, recoListPageTracker} = route.params ?? {};
  const [, {goToGrowth}] = useAppNavigator();
  if (!data || !onSubmit || !recoListPageTracker) {
    return <BackToList openList={() => goToGrowth({screen: 'Zentiq'})} />;
  }
  // Another recommendation can be opened over it.
  return <UpdateStock key={data.id} {...{data, onSubmit, recoListPageTracker}} />;
}

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.White},
  note: {borderRadius: 8, backgroundColor: OvColors.YellowLight},
});
