import {createHandover} from '@/shell/navigation';

/** What the details screen does in the name of the card that opened it. */
export const priceDecision = createHandover<{
  onAccept: (price: number) => void;
  onIgnore: (reason: string) => void;
}>();
