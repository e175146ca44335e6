import {heldIn, isSameAnswer} from '@/kits/serverForm';
import {type AttributeValue} from '@/ui/forms';
import {type DraftSchema} from '../shared/requests';
import {type ImageChanges} from './images/useImages';

/** What the seller has made of a draft. */
export interface DraftChanges {
  answers: Partial<Record<string, AttributeValue[]>>;
  images?: ImageChanges;
}

/** Whether the server has the changes by now. */
export function holds({attributes}: DraftSchema, {answers, images}: DraftChanges): boolean {
  const {IMAGE_ATTRIBUTES: places, ...groups} = attributes ?? {};
  const fields = Object.values(groups).flatMap(group => group ?? []);
  const isKept = ([key, values = []]: [string, AttributeValue[] | undefined]) => {
    const field = fields.find(one => one.key === key);
    return !!field && isSameAnswer(field, heldIn(field), values);
  };
  const isInPlace = ([place, address]: [string, string | null | undefined]) => {
    const slot = places?.find(({widget_order}) => String(widget_order) === place);
    return (slot?.image_value || null) === address;
  };
  return (
    Object.entries(answers).every(isKept) && Object.entries(images?.answers ?? {}).every(isInPlace)
  );
}
