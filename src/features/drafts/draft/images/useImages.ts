import {useState} from 'react';
import {type DraftSchema, type ImageField} from '../../shared/requests';

export interface ImageChanges {
  /** The server wants to know what was done last. */
  source: 'CATALOG' | 'catalog';
  /** By their places; null where the seller took a picture out. */
  addresses: Record<string, string | null>;
  /** What the draft had there. */
  over?: Record<string, string | null>;
}

const addressAt = (fields: ImageField[], place: string) =>
  fields.find(({widget_order}) => String(widget_order) === place)?.image_value ?? null;

/** Of what an earlier visit has left: a picture that has come to its place since is newer. */
function stillWanted(fields: ImageField[], {over = {}, ...kept}: ImageChanges) {
  const places = Object.keys(kept.addresses).filter(
    place => !(place in over) || over[place] === addressAt(fields, place),
  );
  const pick = <Value>(from: Record<string, Value>) =>
    Object.fromEntries(places.map(place => [place, from[place]]));
  return places.length ? {...kept, addresses: pick(kept.addresses), over: pick(over)} : undefined;
}

/** The pictures of a draft, with what the seller has changed since they were loaded. */
export function useImages(schema: DraftSchema | null, kept?: ImageChanges) {
  const [isBegun, setBegun] = useState(!kept);
  const [changes, setChanges] = useState(kept);
  const fields = schema?.attributes?.IMAGE_ATTRIBUTES ?? [];
  if (schema && !isBegun) {
    setBegun(true);
    setChanges(kept && stillWanted(fields, kept));
  }
  const slots = fields
    .filter(({type}) => type === 'IMAGE')
    .map((slot): ImageField => {
      const {addresses = {}} = changes ?? {};
      const place = String(slot.widget_order);
      return place in addresses ? {...slot, image_value: addresses[place]} : slot;
    });

  /** Without an address the place is empty from now on. */
  const put = ({widget_order}: ImageField, address: string | null = null) => {
    const place = String(widget_order);
    setChanges(before => ({
      source: address ? 'CATALOG' : 'catalog',
      addresses: {...before?.addresses, [place]: address},
      over: {...before?.over, [place]: addressAt(fields, place)},
    }));
  };

  const filled = slots.flatMap(({widget_order, image_value, server_data}) =>
    image_value ? [{value: String(widget_order), preview_url: image_value, server_data}] : [],
  );
  return {
    slots,
    guidelines: fields.filter(({type}) => type === 'GUIDELINE'),
    changes,
    put,
    reset: () => setChanges(undefined),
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
