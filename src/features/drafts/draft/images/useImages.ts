import {useState} from 'react';
import {type DraftSchema, type ImageField} from '../../shared/requests';

export interface ImageChanges {
  /** The server wants to know what was done last. */
  source: 'CATALOG' | 'catalog';
  /** By their places; null where the seller took a picture out. */
  addresses: Record<string, string | null>;
}

/** The pictures of a draft, with what the seller has changed since they were loaded. */
export function useImages(schema: DraftSchema | null, firstChanges?: ImageChanges) {
  const [changes, setChanges] = useState(firstChanges);
  const fields = schema?.attributes?.IMAGE_ATTRIBUTES ?? [];
  const slots = fields
    .filter(({type}) => type === 'IMAGE')
    .map((slot): ImageField => {
      const {addresses = {}} = changes ?? {};
      const place = String(slot.widget_order);
      return place in addresses ? {...slot, image_value: addresses[place]} : slot;
    });

  /** Without an address the place is empty from now on. */
  const put = ({widget_order}: ImageField, address: string | null = null) =>
    setChanges(before => ({
      source: address ? 'CATALOG' : 'catalog',
      addresses: {...before?.addresses, [String(widget_order)]: address},
    }));

  const filled = slots.flatMap(({widget_order, image_value, server_data}) =>
    image_value ? [{value: String(widget_order), preview_url: image_value, server_data}] : [],
  );
  return {
    slots,
    guidelines: fields.filter(({type}) => type === 'GUIDELINE'),
    changes,
    put,
    /** What the form sends of them; nothing for a draft that never had any. */
    response:
      changes || filled.length
        ? {
            key: 'images' as const,
            server_data: {
              source_key: 'images',
              ...(changes ? {source: changes.source} : filled[0].server_data),
            },
            data: filled.map(({value, preview_url}) => ({value, preview_url})),
          }
        : undefined,
  };
}

export type Images = ReturnType<typeof useImages>;
