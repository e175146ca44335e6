import {type SchemaField} from '@/kits/serverForm';
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';

export interface ListingField extends SchemaField {
  /** Of the minimum order quantity: the highest price at which one helps. */
  recommended_minoq_osp?: number | string | null;
}

export interface EditFormSection extends Optional<{title: string; fields: ListingField[]}> {
  key: string;
}

export type EditFormSchema = Optional<{
  content: EditFormSection[];
  /** Goes back with what is changed, unread. */
  serverData: unknown;
}>;

/** `formType` is the part of the listing that is edited; empty where a failed activation led here. */
export const fetchFormSchema = (formType: string, listingId?: string) =>
  MakeRequest<EditFormSchema>({
    path: listingId
      ? apiPath`/listings/edit/form/${formType}/listingCard/${listingId}`
      : apiPath`/listings/edit/form/${formType}`,
  });
