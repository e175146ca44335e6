import dayjs from 'dayjs';
import {type Size} from './packedShipment';
import {type OtcPackage} from './otcPackages';

/** What the seller has typed or picked; nothing for a date that is still to be picked. */
export type FieldValue = string | Date | undefined;

export interface FieldDescriptor<Key> {
  key: Key;
  label: string;
  placeholder: string;
  type?: 'number' | 'date';
  /** The first that fails tells what is wrong. */
  validations: {check: (value: FieldValue) => boolean; errorMsg: string}[];
}

const isRequired = (value: FieldValue) => value !== undefined && value !== '';
export const isValidAlphaNumeric = (value: FieldValue) => /^[\w\s|-]+$/.test(String(value));
export const isValidMinExpiry = (value: FieldValue) =>
  dayjs(value).isAfter(dayjs().add(3, 'month'));
export const isValidMaxExpiry = (value: FieldValue) =>
  dayjs(value).isBefore(dayjs().add(100, 'year'));
const isValidMinQuantity = (value: FieldValue) => Number(value) > 0;

const measure = (key: keyof Size, label: string): FieldDescriptor<keyof Size> => ({
  key,
  label,
  placeholder: `Enter package ${key} here`,
  type: 'number',
  validations: [{check: isRequired, errorMsg: 'The value is required'}],
});

export const PRODUCT_DIMEN_FIELDS = [
  measure('length', 'Length (in cms)'),
  measure('breadth', 'Breadth (in cms)'),
  measure('height', 'Height (in cms)'),
  measure('weight', 'Weight (in kgs)'),
];

interface OtcField extends FieldDescriptor<Exclude<keyof OtcPackage, 'id'>> {
  /** The server's name, by which it makes the field mandatory. */
  matchKey: string;
}

/** What is declared of each package of a medicine. */
export const OTC_FIELDS: OtcField[] = [
  {
    key: 'batch_number',
    matchKey: 'batch_no',
    label: 'Batch Number',
    placeholder: 'Enter batch number here',
    validations: [{check: isValidAlphaNumeric, errorMsg: 'Enter a valid Batch Number'}],
  },
  {
    key: 'manufacturer_name',
    matchKey: 'manufacturer_name',
    label: 'Manufacturer Name, State, Pincode',
    placeholder: 'Enter manufacturer details here',
    validations: [{check: isValidAlphaNumeric, errorMsg: 'Enter a valid manufacturer details'}],
  },
  {
    key: 'expiry_date',
    matchKey: 'expiry_date',
    label: 'Expiry Date',
    placeholder: 'Enter expiry date here',
    type: 'date',
    validations: [
      {check: isValidMinExpiry, errorMsg: 'Expiry date must be over 3 months away'},
      {check: isValidMaxExpiry, errorMsg: 'The expiry date should be < 100 years'},
    ],
  },
  {
    key: 'quantity',
    matchKey: 'quantity',
    label: 'Quantity',
    placeholder: 'Enter quantity here',
    type: 'number',
    validations: [{check: isValidMinQuantity, errorMsg: 'Enter a quantity > 0'}],
  },
];
