import {type AttributeResponse, type SchemaField} from '@/kits/serverForm';
import {apiPath, dataOf, MakeRequest, type Optional} from '@/runtime/net';
import {type FieldProblem} from '@/ui/forms';
import {fetchProductRequests, type Marketplace} from '../productRequests/requests';
import {
  type DraftMode,
  type DraftSchema,
  familyOf,
  fetchDraftSchema,
  type FieldGroup,
  type ImageField,
} from '../shared/requests';
import {type DraftChanges, holds} from './changes';

/** A tab of the form. */
export interface DraftCard {
  /** The group of fields that it shows. */
  key: FieldGroup | 'IMAGE_ATTRIBUTES';
  value: string;
  order?: string | number | null;
}

interface ImagesResponse {
  key: 'images';
  server_data: Record<string, unknown>;
  data: {value: string | number; preview_url: string}[];
}

export interface DraftPayload {
  ignore_warnings: false;
  single_attribute_update: false;
  server_data: DraftSchema['server_data'];
  attributes_response: (AttributeResponse | ImagesResponse)[];
}

export interface NewDraft {
  vertical?: string;
  brand?: string;
  osn?: string;
  skuID?: string;
  /** The marketplace where it is to be sold. */
  context?: string;
}

/** Nothing was saved in it yet. */
export const isUntouched = ({draft_state, server_data}: DraftSchema) =>
  draft_state === 'DRAFT' && String(server_data?.version) === '1';

/** The newest draft of a product on one marketplace, as long as it is as good as a new one. */
async function findUntouched({vertical, brand, skuID}: NewDraft, marketplace: Marketplace) {
  const {data: drafts} = dataOf(
    await fetchProductRequests(1, {
      requestType: vertical ? 'CREATE' : 'EDIT',
      marketplace,
      sort_attribute: 'lastModified',
      sort_by: 'DESC',
      draft_state: ['DRAFT'],
      ...(vertical ? {vertical: [vertical]} : {sku_id: skuID}),
    }),
  );
  const newest = drafts?.find(draft => (vertical ? draft.brand === brand : draft.skuId === skuID));
  if (!newest) return false;
  const draft = dataOf(await fetchDraftSchema(vertical ? 'EDIT' : 'EDIT_OSN', newest.key));
  return isUntouched(draft) && draft;
}

/** A listing doesn't say where it is sold: a change to it may be on either. */
const marketplacesOf = ({context}: NewDraft): Marketplace[] =>
  context ? [context === 'KINNABO' ? 'KINNABO' : 'ORVANTA'] : ['ORVANTA', 'KINNABO'];

async function findBegun(product: NewDraft) {
  for (const marketplace of marketplacesOf(product)) {
    const draft = await findUntouched(product, marketplace);
    if (draft) return draft;
  }
  return false;
}

/** With a vertical it is a new product's, else that of a change to the one named. */
export function createDraft(product: NewDraft) {
  const {vertical, brand, osn, skuID} = product;
  return MakeRequest<Pick<DraftSchema, 'draft_id'>>({
    method: 'post',
    changes: 'drafts',
    ...(vertical
      ? {path: '/listings/draft/product-create', body: {vertical, brand}}
      : {path: '/product/draft/product-edit', body: {sku_id: skuID, osn}}),
    isDone: () => findBegun(product),
  });
}

export const fetchMetaData = (mode: DraftMode) =>
  MakeRequest<{cards?: DraftCard[] | null}>({path: `${familyOf(mode)}/draft/metadata`});

/** Whose draft it is: the server asks for it beside the draft's id. */
type Product = Pick<NewDraft, 'brand' | 'osn'>;

const ownerOf = (mode: DraftMode, {brand, osn}: Product) =>
  mode === 'EDIT_OSN' ? {brand, osn} : {brand};

/** A saved draft may have errors all the same. */
type SubmitReply = Optional<{
  message: string;
  errors: FieldProblem[];
  attributes: {errors?: FieldProblem[] | null}[];
}>;

/** What is wrong with a draft as a whole. */
export const errorsOf = ({errors}: DraftSchema) =>
  Object.values(errors ?? {}).flatMap(found => found ?? []);

const fieldsOf = ({attributes}: DraftSchema) =>
  Object.values(attributes ?? {}).flatMap(
    (group: (SchemaField | ImageField)[] | null) => group ?? [],
  );

/** `changes`: those of the seller, by which the draft tells whether a save without an answer was done. */
export const submitDraft = (
  mode: DraftMode,
  id: string,
  body: DraftPayload,
  product: Product,
  changes?: DraftChanges,
) =>
  MakeRequest<SubmitReply>({
    method: 'put',
    changes: 'drafts',
    path: `${familyOf(mode)}/details`,
    params: {draft_id: id, ...ownerOf(mode, product)},
    body,
    async isDone() {
      const draft = dataOf(await fetchDraftSchema(mode, id));
      return (
        (!changes || holds(draft, changes)) && {
          errors: errorsOf(draft),
          attributes: fieldsOf(draft),
        }
      );
    },
  });

export const hasErrors = ({message, errors, attributes}: SubmitReply) =>
  !message && (!!errors?.length || !!attributes?.some(attribute => attribute.errors?.length));

/** The marketplace checks it, or has accepted it: it can't be changed. */
export const isWithQC = ({draft_state}: DraftSchema) =>
  draft_state === 'QC_IN_PROGRESS' || draft_state === 'QC_PASSED';

/** Hands the draft over to the marketplace's quality check. */
export const sendToQC = (mode: DraftMode, id: string, body: DraftPayload, product: Product) =>
  MakeRequest({
    method: 'post',
    changes: 'drafts',
    path: apiPath`${familyOf(mode)}/drafts/send-to-qc/${id}`,
    params: ownerOf(mode, product),
    body,
    isDone: async () => isWithQC(dataOf(await fetchDraftSchema(mode, id))),
  });
