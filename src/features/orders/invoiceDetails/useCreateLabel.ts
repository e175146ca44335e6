import isEqual from 'fast-deep-equal';
import {useState} from 'react';
import {useAction, useLoadOnce} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {useLatest} from '@/runtime/util';
import {useForm} from '@/ui/forms';
import {confirm} from '@/ui/overlays';
import {useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {packAndTell} from './packAndTell';
import {firstPackage, isValidOtcRow, type OtcPackage, totalPieces} from './otcPackages';
import {packedShipment, type Size, sizeOf, type TypedSize} from './packedShipment';
import {fetchInvoice, type InvoiceItem} from './requests';
import {useOverTheCounterData, useSubShipmentDetails} from './useShipmentFacts';
import {useSizeCheck} from './useSizeCheck';

const asTyped = (known: Partial<Record<keyof Size, number | null>> = {}): TypedSize => ({
  length: String(known.length || ''),
  breadth: String(known.breadth || ''),
  height: String(known.height || ''),
  weight: String(known.weight || ''),
});

/** What the seller has typed; the lists are by order item. */
interface Declaration {
  size: TypedSize;
  serialNumbers: Record<string, string[] | undefined>;
  packages: Record<string, OtcPackage[] | undefined>;
}

/** Nothing where it was taken back to what stood there before. */
const typedOver = <Value>(before: Value, typed: Value) =>
  isEqual(typed, before) ? undefined : typed;

/** As it was written: kept texts know no dates. */
const withDates = ({packages, ...rest}: Partial<Declaration>): Partial<Declaration> => ({
  ...rest,
  packages:
    packages &&
    Object.fromEntries(
      Object.entries(packages).map(([itemId, rows]) => [
        itemId,
        rows?.map(row => ({...row, expiry_date: row.expiry_date && new Date(row.expiry_date)})),
      ]),
    ),
});

const mayDiscard = () =>
  confirm({
    title: 'Discard these details?',
    message: 'What you have entered for the label will be lost. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });

const hasFirstNumber = ([first]: string[]) => first !== '';

/**
 * What is being packed and what the seller declares of it. The first step is the package; each
 * medicine among the products takes a further one.
 */
export function useCreateLabel(shipmentId: string) {
  const invoice = useLoadOnce(fetchInvoice, shipmentId);
  const otc = useOverTheCounterData(shipmentId);
  const {subShipmentId, usualSize, ...subShipment} = useSubShipmentDetails(shipmentId);
  // A label without these answers would lack the medicines' details, or its package.
  const failed = [invoice, otc.request, subShipment.request].filter(
    ({error, data}) => error && !data,
  );
  const {enableVellocValidationForMobile: isSizeChecked} = useDCSConfig();
  const checkSize = useSizeCheck();

  const [step, setStep] = useState(1);
  const [isPacked, setPacked] = useState(false);
  const name = `label/${shipmentId}`;
  const kept = useKept<Partial<Declaration>>(name);
  const [form, {setFieldValue, setFieldError, resetFormData}] = useForm<Declaration>(
    {},
    kept && withDates(kept),
  );
  const lines = (invoice.data?.orders_invoicing_info ?? []).flatMap(
    ({primary_item}) => primary_item ?? [],
  );
  const firstSize = asTyped(lines.length < 2 ? usualSize : undefined);
  const declaration = {...form.formData, size: typedOver(firstSize, form.formData.size)};
  const hasDraft =
    !isPacked && Object.values(declaration).some(typed => Object.values(typed ?? {}).some(Boolean));
  const {send} = useUnsaved({name, work: hasDraft ? declaration : undefined, ask: mayDiscard});
  const keptSince = useKeptSince(name, hasDraft);
  const {
    size: typedSize,
    serialNumbers: typedNumbers = {},
    packages: declared = {},
  } = form.formData;
  const refusal = form.getFieldError('size');
  const latestSize = useLatest(typedSize);

  const medicines = otc.itemIds.flatMap(id =>
    lines
      .filter(({order_item_id}) => order_item_id === id)
      .map(line => ({line, packages: declared[id] ?? [firstPackage]})),
  );
  const steps = 1 + medicines.length;
  const medicine = step > 1 ? medicines[step - 2] : undefined;
  // What the seller has typed stays, whatever the server finds out meanwhile.
  const size = typedSize ?? firstSize;
  const firstNumbersOf = ({serial_number_count}: InvoiceItem) =>
    Array<string>(serial_number_count ?? 0).fill('');
  const serialNumbersOf = (line: InvoiceItem) =>
    typedNumbers[line.order_item_id] ?? firstNumbersOf(line);

  const ordered = medicine?.line.quantity ?? 0;
  const isTooMuch = medicine !== undefined && totalPieces(medicine.packages) > ordered;
  const problems = invoice.data?.dynamic_widgets?.errors ?? [];
  const isStepValid = medicine
    ? !isTooMuch && medicine.packages.every(row => isValidOtcRow(row, ordered, otc.mandatoryFields))
    : !refusal &&
      Object.values(sizeOf(size)).every(measure => measure > 0) &&
      lines.every(line => !line.serial_number_count || hasFirstNumber(serialNumbersOf(line)));

  const passesCheck = async () => {
    const message = await checkSize({shipmentId, subShipmentId, size: sizeOf(size)});
    // The verdict is on another size when the seller has gone on typing.
    if (message === undefined || latestSize.current !== typedSize) return false;
    setFieldError('size', message);
    return !message;
  };

  const {busy, run: goOn} = useAction(async () => {
    if (step === 1 && isSizeChecked && !(await passesCheck())) return;
    if (step < steps) return setStep(step + 1);
    const packed = {shipmentId, subShipmentId, size, lines, serialNumbersOf, medicines};
    const {error} = await send(() => packAndTell(packedShipment(packed)));
    setPacked(!error);
  });

  const changeSize = (changed: Partial<TypedSize>) => {
    setFieldValue('size', typedOver(firstSize, {...size, ...changed}));
    setFieldError('size', null);
  };
  const changeSerialNumber = (line: InvoiceItem, slot: number, typed: string) => {
    const numbers = serialNumbersOf(line).map((number, index) => (index === slot ? typed : number));
    const changed = typedOver(firstNumbersOf(line), numbers);
    setFieldValue('serialNumbers', {...typedNumbers, [line.order_item_id]: changed});
  };
  const changePackages = (itemId: string, packages: OtcPackage[]) =>
    setFieldValue('packages', {...declared, [itemId]: typedOver([firstPackage], packages)});

  return [
    {
      invoice,
      request: {
        loading: invoice.loading,
        error: failed[0]?.error,
        reload: () => failed.forEach(({reload}) => void reload()),
      },
      unsent: {
        since: keptSince,
        giveUp() {
          resetFormData();
          setStep(1);
        },
      },
      step,
      steps,
      lines,
      size,
      serialNumbersOf,
      medicine,
      mandatoryFields: otc.mandatoryFields,
      message:
        problems.map(({message}) => message).join(',') ||
        refusal ||
        (isTooMuch ? "'Please enter the correct quantity" : ''),
      isPacked,
      isFormValid: isStepValid && !isPacked && problems.length === 0,
      busy: busy || otc.request.loading || subShipment.request.loading,
    },
    {
      changeSize,
      changeSerialNumber,
      changePackages,
      goBack: () => setStep(step - 1),
      goOn,
    },
  ] as const;
}
