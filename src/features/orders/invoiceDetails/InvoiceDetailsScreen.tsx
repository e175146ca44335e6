import {StyleSheet} from 'react-native';
import {type OrdersScreens, type ScreenProps} from '@/routes';
import {DividerComponent, OrderCardLayout} from '@/ui/display';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {MissingShipment} from '../shared/MissingShipment';
import {UnnamedShipment} from '../shared/UnnamedShipment';
import {ErrorNote} from './ErrorNote';
import {FooterNavButtons} from './FooterNavButtons';
import {OtcForm} from './OtcForm';
import {PackageForm} from './PackageForm';
import {ProductContainer} from './ProductContainer';
import {useCreateLabel} from './useCreateLabel';

interface CreateLabelProps {
  shipmentID: string;
  orderID?: string;
}

/** Packing a shipment, step by step, until it has its label. */
function CreateLabel({shipmentID, orderID = ''}: CreateLabelProps) {
  const [packing, actions] = useCreateLabel(shipmentID);
  const {invoice, step, steps, lines, medicine, message} = packing;
  const packedNow = medicine ? [medicine.line] : lines;

  return (
    <TitledPage
      title="Create Label"
      request={packing.request}
      missing={<MissingShipment />}
      unsent={packing.unsent}
      style={styles.body}>
      <Page.Scroll key={step}>
        <OrderCardLayout style={styles.card}>
          <Fact label="Order ID">{orderID}</Fact>
          <Fact label="Invoice Date">{invoice.data?.invoice_date_upper_limit}</Fact>
          <Fact label="Invoice Number">Will be auto generated</Fact>
        </OrderCardLayout>

        <Text>{`Step ${step}/${steps}`}</Text>
        <Text type={TextType.SUBHEAD} fontWeight="bold">
          Add Packaging Details
        </Text>
        <DividerComponent />
        {packedNow.map(line => (
          <ProductContainer key={line.order_item_id} data={line} />
        ))}

        {medicine ? (
          <OtcForm
            packages={medicine.packages}
            ordered={medicine.line.quantity ?? 0}
            mandatoryFields={packing.mandatoryFields}
            onChange={packages => actions.changePackages(medicine.line.order_item_id, packages)}
          />
        ) : (
          <PackageForm
            lines={lines}
            serialNumbersOf={packing.serialNumbersOf}
            onChangeSerialNumber={actions.changeSerialNumber}
            size={packing.size}
            onChangeSize={actions.changeSize}
          />
        )}

        {message ? <ErrorNote message={message} /> : null}
        <FooterNavButtons
          isFirstStep={step === 1}
          isLastStep={step === steps}
          isFormValid={packing.isFormValid}
          isPacked={packing.isPacked}
          busy={packing.busy}
          onPrevious={actions.goBack}
          onForward={actions.goOn}
        />
      </Page.Scroll>
    </TitledPage>
  );
}

const Fact = ({label, children}: {label: string; children?: string | null}) => (
  <Text>
    <Text fontWeight="bold">{`${label}: `}</Text>
    {children}
  </Text>
);

type Props = ScreenProps<OrdersScreens['InvoiceDetails']>;

export default function InvoiceDetailsScreen({route}: Props) {
  const {shipmentID, orderID, orderId} = route.params ?? {};
  return shipmentID ? (
    <CreateLabel key={shipmentID} shipmentID={shipmentID} orderID={orderID} />
  ) : (
    <UnnamedShipment orderId={orderId ?? orderID} />
  );
}

const styles = StyleSheet.create({
  body: {backgroundColor: OvColors.White},
  card: {paddingHorizontal: 12},
});
