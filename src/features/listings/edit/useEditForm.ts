import {useEffect, useEffectEvent} from 'react';
import {listingRules, problemsIn, textOf, type WrittenAnswers} from '@/kits/serverForm';
import {type Loaded, ownWords, type RequestError} from '@/runtime/net';
import {type AttributeRow, type AttributeValue} from '@/ui/forms';
import {useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {useListingForm} from '../forms/useListingForm';
import {type EditFormSchema} from './requests';
import {FIELD_KEYS, readSections, shownKey, withAnswers} from './sections';
import {type ListingChange, submitForm} from './submitForm';

const PACKAGES = 'packages';
const FAILURE = 'Form submission failed';

const rowsIn = (data?: AttributeValue[]): AttributeRow[] => {
  const rows = data?.[0]?.value;
  return Array.isArray(rows) ? rows : [];
};

interface EditOptions {
  listingID: string;
  formType: string;
  singleAttributeUpdate: boolean;
  /** Why the listing could not be activated. */
  refusal?: RequestError;
}

/** The form of one listing: what the server holds, what the seller changed, and what is wrong. */
export function useEditForm(
  {data: schema, setData}: Loaded<EditFormSchema>,
  {listingID, formType, singleAttributeUpdate, refusal}: EditOptions,
) {
  const sections = schema ? readSections(schema) : [];
  const fields = sections.flatMap(section => section.fields ?? []);
  // What stands in the whole form isn't seen in the one for its price alone.
  const name = `listing/${listingID}/${formType}${singleAttributeUpdate ? '/alone' : ''}`;
  const kept = useKept<WrittenAnswers>(name);
  const form = useListingForm(
    schema && fields,
    listingRules(({key, is_visible}, {hasError}) => is_visible !== false || hasError(key)),
    kept,
  );
  const {send} = useUnsaved({name, work: form.isChanged ? form.written : undefined});
  const keptSince = useKeptSince(name, schema ? form.isChanged : undefined);
  const showFirst = useEffectEvent(() => refusal && form.showRefusal(refusal, shownKey));
  useEffect(() => void showFirst(), []);

  /** Resolves to nothing where nothing was changed. */
  const save = async (): Promise<{failure?: string} | undefined> => {
    const changes = form.responses();
    if (changes.length === 0) return undefined;
    const isValid = form.check(({key}) => {
      const change = changes.find(changed => changed.key === key);
      // The rules of the form can ask for a value; only the server's own word holds up a save.
      const sent = fields.find(field => field.key === key);
      return change && sent && problemsIn(sent, change.data);
    });
    if (!isValid) return {failure: FAILURE};

    const change: ListingChange = {
      attributesResponse: changes
        .filter(({key}) => key !== PACKAGES)
        .map(({key, server_data, data}) => ({key, serverData: server_data, data})),
      serverData: schema?.serverData ?? {},
      ignoreWarnings: true,
      packages: rowsIn(changes.find(({key}) => key === PACKAGES)?.data),
      singleAttributeUpdate,
    };
    const {error} = await send(() => {
      form.markSent();
      return submitForm({listingID, formType}, change);
    });
    if (error) {
      form.showRefusal(error, shownKey);
      return {failure: ownWords(error, FAILURE)};
    }
    if (schema) setData(withAnswers(schema, changes));
    form.reset();
    return {};
  };

  return {
    ...form,
    keptSince,
    save,
    sections,
    /** What the seller has typed as the new price. */
    typedPrice: textOf(
      form.responses().find(({key}) => key === FIELD_KEYS.ORVANTA_SELLING_PRICE)?.data[0],
    ),
  };
}
