import {useEffect, useEffectEvent, useState} from 'react';
import {type ListingChange, submitForm} from '@/kits/listings';
import {listingRules, textOf} from '@/kits/serverForm';
import {type RequestError} from '@/runtime/net';
import {type AttributeRow, type AttributeValue, type FieldProblem, validateField} from '@/ui/forms';
import {useListingForm} from '../forms/useListingForm';
import {type EditFormSchema} from './requests';
import {FIELD_KEYS, readSections} from './sections';

/** Why a change was not taken, in the server's words or from a check of our own. */
export type Refusal = RequestError & {
  errors?: FieldProblem[] | null;
  attributes?: {key: string; errors?: FieldProblem[] | null}[] | null;
};

/** Whether there is something to mend; a lost network, for one, is no fault of the form's. */
export const namesFaults = ({errors, attributes}: Refusal) =>
  !!errors?.length || !!attributes?.length;

interface Problem extends Refusal {
  /** It is over once the fields that it names are mended; else with the next save. */
  endsWithFields: boolean;
}

const PACKAGES = 'packages';

const rowsIn = (data?: AttributeValue[]): AttributeRow[] => {
  const rows = data?.[0]?.value;
  return Array.isArray(rows) ? rows : [];
};

const isFilled = (row: AttributeRow) =>
  Object.entries(row).some(([key, item]) => key !== 'id' && textOf(item));

/** The stock that is kept under one key is shown, and edited, under the other. */
const shownKey = (key: string) =>
  key === FIELD_KEYS.ACTUAL_STOCK_SIZE ? FIELD_KEYS.STOCK_SIZE : key;

interface EditOptions {
  formType: string;
  singleAttributeUpdate: boolean;
  /** What a failed activation found wrong. */
  refusal?: Refusal;
}

/** The form of one listing: what the server holds, what the seller changed, and what is wrong. */
export function useEditForm(
  schema: EditFormSchema | null,
  {formType, singleAttributeUpdate, refusal: firstRefusal}: EditOptions,
) {
  const [problem, setProblem] = useState<Problem | undefined>(
    firstRefusal && {...firstRefusal, endsWithFields: !!firstRefusal.attributes?.length},
  );
  const sections = schema ? readSections(schema) : [];
  const fields = sections.flatMap(section => section.fields ?? []);
  // What the server complains of has to be seen.
  const isNamed = (key: string) =>
    !!problem?.attributes?.some(found => shownKey(found.key) === key);
  const form = useListingForm(
    fields,
    listingRules(({key, is_visible}) => is_visible !== false || isNamed(key)),
  );

  const showProblems = ({attributes}: Refusal) =>
    form.showErrors((attributes ?? []).map(({key, ...found}) => ({...found, key: shownKey(key)})));
  const showFirst = useEffectEvent(() => firstRefusal && showProblems(firstRefusal));
  useEffect(() => void showFirst(), []);

  const save = async (): Promise<'unchanged' | 'refused' | 'saved'> => {
    const changes = form.responses();
    const attributes = changes.filter(({key}) => key !== PACKAGES);
    const packages = rowsIn(changes.find(({key}) => key === PACKAGES)?.data);
    if (attributes.length === 0 && !packages.some(isFilled)) return 'unchanged';

    const isValid = form.check(({key}) => {
      const change = attributes.find(changed => changed.key === key);
      // The rules of the form can ask for a value; only the server's own word holds up a save.
      const sent = fields.find(field => field.key === key);
      return change && sent && validateField(change.data, sent);
    });
    if (!isValid) {
      setProblem({endsWithFields: true});
      return 'refused';
    }
    setProblem(undefined);
    const change: ListingChange = {
      attributesResponse: attributes.map(({key, server_data, data}) => ({
        key,
        serverData: server_data,
        data,
      })),
      serverData: schema?.serverData ?? {},
      ignoreWarnings: true,
      packages,
      singleAttributeUpdate,
    };
    const {error} = await submitForm(formType, change);
    if (!error) return 'saved';
    const refusal: Refusal = error;
    setProblem({...refusal, endsWithFields: false});
    showProblems(refusal);
    return 'refused';
  };

  const hasFieldErrors = form.fields.some(field => form.errorOf(field));
  return {
    ...form,
    save,
    sections,
    problem: problem?.endsWithFields && !hasFieldErrors ? undefined : problem,
    /** What the seller has typed as the new price. */
    typedPrice: textOf(
      form.responses().find(({key}) => key === FIELD_KEYS.ORVANTA_SELLING_PRICE)?.data[0],
    ),
    forget() {
      setProblem(undefined);
      form.reset();
    },
  };
}
