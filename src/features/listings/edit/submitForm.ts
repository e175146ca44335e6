import {showInLists} from '@/kits/listings';
import {firstText, heldIn, isSameAnswer} from '@/kits/serverForm';
import {apiPath, dataOf, MakeRequest} from '@/runtime/net';
import {type AttributeRow, type AttributeValue} from '@/ui/forms';
import {fetchFormSchema} from './requests';
import {FIELD_KEYS, readSections} from './sections';

/** What the seller changes in a listing's form. */
export interface ListingChange {
  attributesResponse: {key: string; serverData: unknown; data: AttributeValue[]}[];
  /** Of the whole form, unread. */
  serverData: unknown;
  ignoreWarnings: true;
  /** The parcels in which a piece leaves. Empty: they stay as they are. */
  packages: AttributeRow[];
  /** Only the price or only the stock is being changed. */
  singleAttributeUpdate: boolean;
}

interface Form {
  listingID: string;
  formType: string;
}

/** Whether the listing is by now what the change makes of it. */
async function holds(
  {formType, listingID}: Form,
  {attributesResponse, packages}: ListingChange,
): Promise<boolean> {
  const sections = readSections(dataOf(await fetchFormSchema(formType, listingID)));
  const fields = sections.flatMap(section => section.fields ?? []);
  const has = (key: string, data: AttributeValue[]) => {
    const field = fields.find(one => one.key === key);
    return !!field && isSameAnswer(field, heldIn(field), data);
  };
  return (
    attributesResponse.every(({key, data}) => has(key, data)) &&
    (packages.length === 0 || has('packages', [{value: packages}]))
  );
}

/** What the cards of a listing tell of the change. */
function factsIn({attributesResponse}: ListingChange) {
  const answerTo = (key: string) =>
    firstText(attributesResponse.find(answer => answer.key === key)?.data);
  const price = answerTo(FIELD_KEYS.ORVANTA_SELLING_PRICE);
  const stock = answerTo(FIELD_KEYS.STOCK_SIZE);
  return {
    ...(price && {ssp: price}),
    ...(stock && {panels: [{key: 'stockDisplay', value: stock}]}),
  };
}

/** `name` is the listing's id where a recommendation is applied without opening the form. */
export async function submitForm(form: Form, change: ListingChange, name = form.formType) {
  const result = await MakeRequest({
    method: 'post',
    changes: 'listings',
    path: apiPath`/listings/edit/form/${name}`,
    body: change,
    isDone: () => holds(form, change),
  });
  if (!result.error) showInLists(form.listingID, factsIn(change));
  return result;
}
