import {PRODUCT_DIMEN_FIELDS} from './fields';
import {FormField} from './FormField';
import {type TypedSize} from './packedShipment';
import {type InvoiceItem} from './requests';

interface PackageFormProps {
  lines: InvoiceItem[];
  serialNumbersOf: (line: InvoiceItem) => string[];
  onChangeSerialNumber: (line: InvoiceItem, slot: number, number: string) => void;
  size: TypedSize;
  onChangeSize: (changed: Partial<TypedSize>) => void;
}

/** What is in the package, as far as it is told by numbers, and how large it is. */
export const PackageForm = ({
  lines,
  serialNumbersOf,
  onChangeSerialNumber,
  size,
  onChangeSize,
}: PackageFormProps) => (
  <>
    {lines.flatMap(line =>
      serialNumbersOf(line).map((number, slot) => (
        <FormField
          key={`${line.order_item_id} ${slot}`}
          label={`IMEI ${slot + 1} for ${line.listing?.title ?? ''}`}
          placeholder="imei"
          value={number}
          onChange={typed => onChangeSerialNumber(line, slot, String(typed))}
        />
      )),
    )}
    {PRODUCT_DIMEN_FIELDS.map(({key, ...field}) => (
      <FormField
        key={key}
        {...field}
        value={size[key]}
        onChange={typed => onChangeSize({[key]: typed})}
      />
    ))}
  </>
);
