import {useState} from 'react';
import {type Changes, useChanges} from '@/ui/page';
import {type DraftSchema, type ImageField} from '../../shared/requests';

/** The pictures' addresses by their places; null where the seller took one out. */
export interface ImageChanges extends Changes<string | null> {
  /** The server wants to know what was done last. */
  source: 'CATALOG' | 'catalog';
}

/** The pictures of a draft, with what the seller has changed since they were loaded. */
export function useImages(schema: DraftSchema | null, kept?: ImageChanges) {
  const fields = schema?.attributes?.IMAGE_ATTRIBUTES ?? [];
  const places = fields.filter(({type}) => type === 'IMAGE');
  const addresses = places.map(({widget_order, image_value}) => [
    widget_order,
    image_value || null,
  ]);
  const {
    changes: {answers, over},
    isChanged,
    change,
    markSent,
    reset,
  } = useChanges<string | null>(schema && Object.fromEntries(addresses), kept);
  const [source, setSource] = useState(kept?.source ?? 'CATALOG');
  const changes: ImageChanges | undefined = Object.keys(answers).length
    ? {source, answers, over}
    : undefined;
  const slots = places.map((slot): ImageField => {
    const place = String(slot.widget_order);
    return place in answers ? {...slot, image_value: answers[place]} : slot;
  });

  /** Without an address the place is empty from now on. */
  const put = ({widget_order}: ImageField, address: string | null = null) => {
    setSource(address ? 'CATALOG' : 'catalog');
    change(String(widget_order), address);
  };

  const filled = slots.flatMap(({widget_order, image_value, server_data}) =>
    image_value ? [{value: String(widget_order), preview_url: image_value, server_data}] : [],
  );
  return {
    slots,
    guidelines: fields.filter(({type}) => type === 'GUIDELINE'),
    changes,
    isChanged,
    put,
    markSent,
    reset,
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
