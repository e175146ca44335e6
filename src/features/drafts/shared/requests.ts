import {apiPath, dataOf, isGone, MakeRequest, type Optional} from '@/runtime/net';
import {type AttributeResponse, type SchemaField} from '@/kits/serverForm';
import {type FieldProblem} from '@/ui/forms';

export type DraftMode =
  /** A new product, just begun. */
  | 'CREATE'
  /** A new product that is gone on with. */
  | 'EDIT'
  /** A change to a product that is on sale. */
  | 'EDIT_OSN';

/** New products, or changes to those on sale. */
export type ProductListType = 'CREATE' | 'EDIT';

export type QCStatus = 'DRAFT' | 'QC_IN_PROGRESS' | 'QC_FAILED' | 'QC_PASSED' | 'ERRORED';

/** A place for a picture, or what pictures should be like. */
export interface ImageField extends Optional<{
  type: 'IMAGE' | 'GUIDELINE' | (string & {});
  title: string;
  description: string;
  /** Names the place. */
  widget_order: number;
  /** The seller's picture. */
  image_value: string;
  /** A sample of what belongs there. */
  preview_url: string;
  is_editable: boolean;
  is_mandatory: boolean;
  errors: FieldProblem[];
  server_data: Record<string, unknown>;
  guidelines: Optional<{title: string; default_value: {value?: string | null}[]}>[];
}> {
  key?: string | null;
}

export type FieldGroup =
  'MANDATORY_CATALOG_ATTRIBUTES' | 'ADDITIONAL_ATTRIBUTES' | 'LISTING_ATTRIBUTES';

/** The whole form, with what the server holds. */
export interface DraftSchema extends Optional<{
  draft_state: QCStatus;
  brand: string;
  osn: string;
  /** What is wrong with the cards as a whole. */
  errors: Record<string, FieldProblem[] | null>;
  attributes: Optional<Record<FieldGroup, SchemaField[]> & {IMAGE_ATTRIBUTES: ImageField[]}>;
}> {
  draft_id: string | number;
  /** Goes back as it came. */
  server_data: {vertical?: string | null; version?: string | number | null};
}

/** A tab of the form. */
interface DraftCard {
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

/** Changes to products on sale have their own calls. */
const familyOf = (mode: DraftMode) => (mode === 'EDIT_OSN' ? 'product' : 'listings');

export interface NewDraft {
  vertical?: string;
  brand?: string;
  osn?: string;
  skuID?: string;
}

/** With a vertical it is a new product's, else that of a change to the one named. */
export const createDraft = ({vertical, brand, osn, skuID}: NewDraft) =>
  MakeRequest<Pick<DraftSchema, 'draft_id'>>({
    method: 'post',
    changes: 'drafts',
    ...(vertical
      ? {path: '/listings/draft/product-create', body: {vertical, brand}}
      : {path: '/product/draft/product-edit', body: {sku_id: skuID, osn}}),
  });

export const fetchMetaData = (mode: DraftMode) =>
  MakeRequest<{cards?: DraftCard[] | null}>({path: `${familyOf(mode)}/draft/metadata`});

export const fetchDraftSchema = (mode: DraftMode, id: string) =>
  MakeRequest<DraftSchema>({path: apiPath`${familyOf(mode)}/draft/${id}`});

/** Whose draft it is: the server asks for it beside the draft's id. */
type Product = Pick<NewDraft, 'brand' | 'osn'>;

const ownerOf = (mode: DraftMode, {brand, osn}: Product) =>
  mode === 'EDIT_OSN' ? {brand, osn} : {brand};

/** A saved draft may have errors all the same. */
type SubmitReply = Optional<{
  message: string;
  errors: FieldProblem[];
  attributes: {key: string; errors?: FieldProblem[] | null}[];
}>;

export const submitDraft = (mode: DraftMode, id: string, body: DraftPayload, product: Product) =>
  MakeRequest<SubmitReply>({
    method: 'put',
    changes: 'drafts',
    path: `${familyOf(mode)}/details`,
    params: {draft_id: id, ...ownerOf(mode, product)},
    body,
  });

export const hasErrors = ({message, errors, attributes}: SubmitReply) =>
  !message && (!!errors?.length || !!attributes?.some(attribute => attribute.errors?.length));

/** Hands the draft over to the marketplace's quality check. */
export const sendToQC = (mode: DraftMode, id: string, body: DraftPayload, product: Product) =>
  MakeRequest({
    method: 'post',
    changes: 'drafts',
    path: apiPath`${familyOf(mode)}/drafts/send-to-qc/${id}`,
    params: ownerOf(mode, product),
    body,
    isDone: async () => dataOf(await fetchDraftSchema(mode, id)).draft_state !== 'DRAFT',
  });

/** Changes, too, are deleted among the new products. */
export const deleteDraft = (id: string, requestType: ProductListType) =>
  MakeRequest({
    method: 'delete',
    changes: 'drafts',
    path: apiPath`listings/draft/${id}`,
    params: {requestType},
    isDone: async () =>
      isGone(await fetchDraftSchema(requestType === 'EDIT' ? 'EDIT_OSN' : 'EDIT', id)),
  });
