import {useState} from 'react';
import {
  type AttributeResponse,
  type SchemaField,
  useServerForm,
  withoutNulls,
} from '@/kits/serverForm';
import {type RequestError, useAction, useLoadOnce} from '@/runtime/net';
import {type FieldProblem} from '@/ui/forms';
import {snackbar} from '@/ui/overlays';
import {listingFormRules} from './listingFormRules';
import {createListing, fetchListingForm} from './requests';

const listOf = <Item>(list: unknown) => (Array.isArray(list) ? (list as Item[]) : []);

const SOMETHING_WRONG = 'Something went wrong, please try again later!';

/** A value keeps what the server has added to the one in its place, such as its unit. */
const withDefaults = (fields: SchemaField[], {key, data, ...rest}: AttributeResponse) => {
  const defaults = fields.find(field => field.key === key)?.default_value ?? [];
  return {...rest, key, data: data.map((item, index) => ({...defaults[index], ...item}))};
};

/** The listing that a seller makes of a product in the catalogue. */
export function useNewListing(osn: string, onCreated: () => void) {
  const schema = useLoadOnce(fetchListingForm, osn);
  const form = useServerForm(schema.data?.attributes, listingFormRules);
  const {busy, run} = useAction(createListing);
  const [refusal, setRefusal] = useState<RequestError>();
  const [isCreated, setCreated] = useState(false);

  /** Resolves to true when the server has refused the form. */
  const submit = async () => {
    if (!schema.data) return false;
    if (!form.check()) {
      snackbar.show({
        text: 'Please check the errors in the form',
        variant: 'negative',
        duration: 'short',
      });
      return false;
    }
    const result = await run(osn, {
      attributes_response: form.responses().map(answer => withDefaults(form.fields, answer)),
      ignore_warnings: false,
      server_data: withoutNulls(schema.data.server_data),
    });
    if (!result) return false;
    setRefusal(result.error);
    if (!result.error) {
      setCreated(true);
      onCreated();
    } else if (Array.isArray(result.error.attributes)) {
      form.showErrors(result.error.attributes);
    } else {
      snackbar.show({text: SOMETHING_WRONG, duration: 'medium'});
    }
    return !!result.error;
  };

  return {
    schema,
    form,
    isSubmitting: busy,
    isCreated,
    submit,
    /** What is wrong with the form as a whole; missing while nothing was refused. */
    refusal: refusal && listOf<FieldProblem>(refusal.errors).map(({message}) => message),
    /** Asks for the form again. What was filled in stays, also when that fails. */
    async refresh() {
      const {error} = await schema.reload();
      if (error && error !== 'CANCELLED') snackbar.show({text: SOMETHING_WRONG});
    },
  };
}
