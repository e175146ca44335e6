import isEqual from 'fast-deep-equal';
import {plainText} from '@/kits/serverForm';
import {type AttributeValue} from '@/ui/forms';
import {type DraftSchema} from '../shared/requests';
import {type ImageChanges} from './images/useImages';

/** What the seller has made of a draft. */
export interface DraftChanges {
  answers: Partial<Record<string, AttributeValue[]>>;
  images?: ImageChanges;
}

/** All that a value says. What is empty may be missing, too, or null. */
const textsOf = (value: unknown): string[] => {
  if (typeof value === 'object')
    return Object.values(value ?? {})
      .flatMap(textsOf)
      .sort();
  return value === undefined || value === '' ? [] : [plainText(String(value))];
};

/** Whether the server has the changes by now. */
export function holds({attributes}: DraftSchema, {answers, images}: DraftChanges): boolean {
  const {IMAGE_ATTRIBUTES: places, ...groups} = attributes ?? {};
  const fields = Object.values(groups).flatMap(group => group ?? []);
  const isKept = ([key, values]: [string, unknown]) => {
    const kept = fields.find(field => field.key === key)?.default_value;
    return isEqual(textsOf(kept), textsOf(values));
  };
  const isInPlace = ([place, address]: [string, string | null | undefined]) => {
    const slot = places?.find(({widget_order}) => String(widget_order) === place);
    return (slot?.image_value || null) === address;
  };
  return (
    Object.entries(answers).every(isKept) && Object.entries(images?.answers ?? {}).every(isInPlace)
  );
}
