import {type FieldExtras, ServerFields, type ServerForm} from '@/kits/serverForm';
import {CardHeader, OrderCardLayout, ThinDivider} from '@/ui/display';
import {Container} from '@/ui/layout';
import {Text} from '@/ui/text';
import {ListingOptions} from '../forms/ListingOptions';
import {ListingToggle} from '../forms/ListingToggle';
import {Flash} from './Flash';
import {FulfilmentInput} from './FulfilmentInput';
import {MinimumOrderAdvice} from './MinimumOrderAdvice';
import {type EditFormSection} from './requests';
import {OWN_TYPES} from './sections';

const inputs = {
  OPTIONS: ListingOptions,
  TOGGLE: ListingToggle,
  [OWN_TYPES.FULFILMENT]: FulfilmentInput,
  [OWN_TYPES.MINOQ_ADVICE]: MinimumOrderAdvice,
};

interface EditSectionProps extends Pick<FieldExtras, 'icons' | 'links'> {
  section: EditFormSection;
  form: ServerForm;
  /** The key of the field that the seller came for. */
  highlighted?: string;
}

/** One part of the form, as a card. */
export function EditSection({
  section: {title, fields = []},
  form,
  highlighted,
  ...extras
}: EditSectionProps) {
  const keys = fields?.map(({key}) => key) ?? [];
  if (keys.length === 0) return null;
  return (
    <OrderCardLayout>
      <CardHeader>
        <Text role="heading" fontWeight="700">
          {title}
        </Text>
      </CardHeader>
      <ThinDivider />
      <Container>
        <ServerFields
          {...extras}
          showsFixedAsText
          form={form}
          fields={form.fields.filter(({key}) => keys.includes(key))}
          inputs={inputs}
          frame={({key}, field) => (key === highlighted ? <Flash>{field}</Flash> : field)}
        />
      </Container>
    </OrderCardLayout>
  );
}
