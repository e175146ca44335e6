import {apiPath, isGone, MakeRequest, type Optional} from '@/runtime/net';
import {type SchemaField} from '@/kits/serverForm';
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
  /** Goes back as it came. */
  server_data: Optional<{vertical: string; version: string | number}>;
}> {
  draft_id: string | number;
}

/** Changes to products on sale have their own calls. */
export const familyOf = (mode: DraftMode) => (mode === 'EDIT_OSN' ? 'product' : 'listings');

export const fetchDraftSchema = (mode: DraftMode, id: string) =>
  MakeRequest<DraftSchema>({path: apiPath`${familyOf(mode)}/draft/${id}`});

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
