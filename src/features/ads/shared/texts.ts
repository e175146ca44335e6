import {readableNum} from '@/ui/format';

type Figure = number | null | undefined;

/** Takes the place of a figure that the server has left out. */
export const UNKNOWN = '--';

const isKnown = (figure: Figure): figure is number => Number.isFinite(figure);

export const ratioText = (figure: Figure) => (isKnown(figure) ? figure.toFixed(2) : UNKNOWN);
export const percentText = (figure: Figure) =>
  isKnown(figure) ? `${(figure * 100).toFixed(2)}%` : UNKNOWN;
export const countText = (figure: Figure) => (isKnown(figure) ? readableNum(figure) : UNKNOWN);
