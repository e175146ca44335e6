import {useNavigation} from '@react-navigation/native';
import {RefreshControl, StyleSheet} from 'react-native';
import {FormFaults, ServerFields, useTaxLinks} from '@/kits/serverForm';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAction} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {RemoteImages} from '@/ui/format';
import {CheckIcon} from '@/ui/icons';
import {BackdropLoader, snackbar} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {MissingProduct} from '../shared/MissingProduct';
import {targets, tracker} from './targets';
import {useNewListing} from './useNewListing';

/** The form with which a seller starts to sell a product of the catalogue. */
function StartSelling({osn}: {osn: string}) {
  const navigation = useNavigation();
  const [, {goToListings}] = useAppNavigator();
  const tellSuccess = () => {
    if (navigation.isFocused()) return goToListings({screen: 'DraftSubmitSuccess'});
    // A swipe or a notification has led the seller on to other things.
    snackbar.show({text: 'Submitted for Quality check!', variant: 'positive'});
  };
  const {schema, form, isSubmitting, isCreated, submit} = useNewListing(osn, tellSuccess);
  const refresh = useAction(schema.reload);
  const links = useTaxLinks({osn}, form);

  const save = () => {
    tracker.target(targets.SAVE).click();
    void submit();
  };
  const openCalculator = () => {
    tracker.target(targets.SETTLEMENT_CALC).click();
    goToListings({screen: 'SettlementCalculatorForm', params: {osn}});
  };

  return (
    <TitledPage
      title="Start Selling"
      variant="form"
      exit="cross"
      tracker={tracker}
      request={schema}
      missing={<MissingProduct />}
      actions={
        !isCreated && <Page.NavbarIcon aria-label="Submit" Icon={CheckIcon} onPress={save} />
      }
      style={styles.body}>
      <Page.Scroll
        refreshControl={
          <RefreshControl refreshing={refresh.busy} onRefresh={() => void refresh.run()} />
        }
        contentContainerStyle={styles.form}>
        <FormFaults form={form} />
        <ServerFields
          form={form}
          icons={{
            orvanta_selling_price: {
              label: 'Settlement calculator',
              image: RemoteImages.CALCULATOR,
              onPress: openCalculator,
            },
          }}
          links={links}
        />
      </Page.Scroll>
      <BackdropLoader visible={isSubmitting} />
    </TitledPage>
  );
}

type Props = ScreenProps<ListingsScreens['StartSelling']>;

export default withScreenTracking(function StartSellingScreen({route}: Props) {
  const {osn} = route.params ?? {};
  return osn ? (
    <StartSelling key={osn} osn={osn} />
  ) : (
    <TitledPage title="Start Selling">
      <MissingProduct />
    </TitledPage>
  );
}, tracker);

const styles = StyleSheet.create({
  body: {backgroundColor: OvColors.White},
  form: {paddingBottom: 300},
});
