import {useState} from 'react';
import {
  type AttributeResponse,
  namesFaults,
  type SchemaField,
  useServerForm,
  withoutNulls,
  type WrittenAnswers,
} from '@/kits/serverForm';
import {serverWords, useAction, useLoadOnce} from '@/runtime/net';
import {type AttributeValue, tellFormErrors} from '@/ui/forms';
import {snackbar} from '@/ui/overlays';
import {useKept, useUnsaved} from '@/ui/page';
import {listingFormRules} from './listingFormRules';
import {createListing, fetchListingForm, type NewListing} from './requests';

/**
 * A value keeps what the server has added to the one in its place, such as its unit. Without one there, the
 * usual unit isn't named.
 */
function withDefaults(fields: SchemaField[], {data, ...answer}: AttributeResponse) {
  const {default_value, qualifier_values} = fields.find(({key}) => key === answer.key) ?? {};
  const complete = ({qualifier, ...value}: AttributeValue, index: number) => {
    const known = default_value?.[index];
    const isUsual = !known?.qualifier && qualifier === qualifier_values?.[0];
    return {...known, ...value, ...(qualifier && !isUsual && {qualifier})};
  };
  return {...answer, data: data.map(complete)};
}

/** The listing that a seller makes of a product in the catalogue. */
export function useNewListing(osn: string, onCreated: () => void) {
  const schema = useLoadOnce(fetchListingForm, osn);
  const name = `new listing/${osn}`;
  const kept = useKept<WrittenAnswers>(name);
  const form = useServerForm(schema.data?.attributes, listingFormRules, kept);
  const [isCreated, setCreated] = useState(false);
  const isUnsaved = form.isChanged && !isCreated;
  const {send} = useUnsaved({name, work: isUnsaved ? form.written : undefined});
  const {busy, run} = useAction((listing: NewListing) => send(() => createListing(osn, listing)));

  const submit = async () => {
    if (!schema.data) return;
    if (!form.check()) return tellFormErrors();
    const result = await run({
      attributes_response: form.responses().map(answer => withDefaults(form.fields, answer)),
      ignore_warnings: false,
      server_data: withoutNulls(schema.data.server_data),
    });
    if (!result) return;
    const {error} = result;
    if (!error) {
      setCreated(true);
      return onCreated();
    }
    form.showRefusal(error);
    if (!namesFaults(error)) {
      const text = serverWords(error, 'Something went wrong, please try again later!');
      snackbar.show({text, error, duration: 'medium'});
    }
  };

  return {schema, form, isSubmitting: busy, isCreated, submit};
}
