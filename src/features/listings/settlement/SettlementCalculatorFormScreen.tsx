import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ServerFields, useTaxLinks} from '@/kits/serverForm';
import {type AttributeData, fetchAttributes, SettlementDetailsCard} from '@/kits/settlement';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {useLoadOnce} from '@/runtime/net';
import {SimpleButton} from '@/ui/buttons';
import {OrderCardLayout} from '@/ui/display';
import {Container} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {ListingOptions} from '../forms/ListingOptions';
import {ListingToggle} from '../forms/ListingToggle';
import {useListingForm} from '../forms/useListingForm';
import {useScrollOnce} from '../forms/useScrollOnce';

const noRules = () => ({});
const inputs = {OPTIONS: ListingOptions, TOGGLE: ListingToggle};

/** What the form was last calculated with; each calculation has another number. */
interface Calculation {
  number: number;
  answers: AttributeData[];
}

/** What a product would bring the seller who has not listed it yet. */
export default function SettlementCalculatorFormScreen({
  route,
}: ScreenProps<ListingsScreens['SettlementCalculatorForm']>) {
  const osn = route.params?.osn;
  const request = useLoadOnce(fetchAttributes, undefined, osn);
  const form = useListingForm(request.data?.attributes, noRules);
  const links = useTaxLinks({osn}, form);
  const [page, scroll] = useScrollOnce();
  const [calculation, setCalculation] = useState<Calculation>();

  const calculate = () => {
    if (!request.data || !form.check()) return;
    scroll.forgetSettlement();
    setCalculation({number: (calculation?.number ?? 0) + 1, answers: form.responses()});
  };
  return (
    <TitledPage
      title="View settlement"
      exit="cross"
      variant="form"
      request={request}
      actions={<SimpleButton title="CALCULATE" style={styles.button} onPress={calculate} />}>
      <Page.Scroll ref={page}>
        <OrderCardLayout>
          <Container>
            <ServerFields showsFixedAsText form={form} inputs={inputs} links={links} />
          </Container>
        </OrderCardLayout>
        {calculation && (
          <SettlementDetailsCard
            {...scroll.toSettlement}
            hideSwitches
            isExpandedInitially
            osnId={osn}
            attributes={calculation.answers}
            renderId={calculation.number}
          />
        )}
      </Page.Scroll>
    </TitledPage>
  );
}

const styles = StyleSheet.create({button: {marginHorizontal: 8}});
