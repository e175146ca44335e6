import {type IssueForm, type IssueFormField, IssueFieldFrame, IssueInput} from '@/kits/issueForm';
import {type ReplyOf, useGQLQuery} from '@/runtime/graphql';
import {Failure} from '@/ui/display';
import {issueTypeField, productTypeField} from './fields';
import {GET_ISSUE_TYPES, GET_PRODUCT_TYPES} from './requests';

interface OptionFieldProps {
  form: IssueForm;
  field: IssueFormField;
  /** Missing while there is nothing to choose from. */
  options?: string[] | null;
  /** The options could not be had. */
  onRetry?: () => void;
  onChanged?: () => void;
}

const unchosen = 'Please select an option from the list';

/** A choice whose options come from the server. */
function OptionField({form, field, options, onRetry, onChanged}: OptionFieldProps) {
  const value = form.values[field.name];
  const choice = typeof value === 'string' ? value : unchosen;
  return (
    <IssueFieldFrame field={{...field, description: choice}}>
      <IssueInput
        form={form}
        field={{...field, optionValues: options}}
        disabled={!options?.length}
        placeholder={unchosen}
        onChanged={onChanged}
      />
      {onRetry && <Failure inline message="The options could not be loaded." onRetry={onRetry} />}
    </IssueFieldFrame>
  );
}

export function ProductTypeField({form}: {form: IssueForm}) {
  const [{data, error}, {fetch}] = useGQLQuery(GET_PRODUCT_TYPES, {stands: true});
  return (
    <OptionField
      form={form}
      field={productTypeField}
      options={data?.getProductTypes?.product_type}
      onRetry={error ? () => void fetch() : undefined}
      // What was wrong with another product says nothing about this one.
      onChanged={() => form.change(issueTypeField.name, undefined)}
    />
  );
}

type IssueTypes = NonNullable<ReplyOf<typeof GET_ISSUE_TYPES>['getIssueTypes']>;

/** Where the server lists the issues of a product type. */
const productIssueTypeMap: Record<string, keyof IssueTypes> = {
  'Main Product': 'Main_Product',
  'Combo product': 'Combo_product',
  Packaging: 'Packaging',
  Accessory: 'Accessory',
  Freebie: 'Freebie',
};

export function IssueTypeField({form}: {form: IssueForm}) {
  const productType = form.values[productTypeField.name];
  return typeof productType === 'string' && productType ? (
    <IssuesOf key={productType} productType={productType} form={form} />
  ) : (
    <OptionField form={form} field={issueTypeField} />
  );
}

function IssuesOf({productType, form}: {productType: string; form: IssueForm}) {
  const [{data, error}, {fetch}] = useGQLQuery(GET_ISSUE_TYPES, {
    variables: {productType},
    stands: true,
  });
  return (
    <OptionField
      form={form}
      field={issueTypeField}
      options={data?.getIssueTypes?.[productIssueTypeMap[productType]]}
      onRetry={error ? () => void fetch() : undefined}
    />
  );
}
