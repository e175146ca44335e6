import {type ServerForm, textOf, useServerForm} from '@/kits/serverForm';
import {type AttributeValue} from '@/ui/forms';

const isEmpty = ({value}: AttributeValue) => !Array.isArray(value) && !textOf({value}).trim();

/** A listing's form says at once that a mandatory field was emptied, not only when it is sent. */
export function useListingForm(...options: Parameters<typeof useServerForm>) {
  const form = useServerForm(...options);
  const answer: ServerForm['answer'] = (field, values) => {
    form.answer(field, values);
    const isEmptied = field.is_mandatory && values?.every(isEmpty);
    if (isEmptied) form.setError(field, 'This field is mandatory');
  };
  return {...form, answer};
}
