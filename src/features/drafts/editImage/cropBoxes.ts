import {type CropBox} from '@/platform/pictureEditor';

export const wholePicture: CropBox = {left: 0, top: 0, right: 1, bottom: 1};

/** The least that must stay, as a part of the picture. */
const SMALLEST = 0.1;

function between(least: number, value: number, most: number): number {
  'worklet';
  return Math.min(Math.max(value, least), most);
}

/** Two edges that meet, and how far they are pulled, as parts of the picture. */
export interface Pull {
  x: 'left' | 'right';
  y: 'top' | 'bottom';
}

export function pullCorner(box: CropBox, {x, y}: Pull, across: number, down: number): CropBox {
  'worklet';
  const {left, top, right, bottom} = box;
  return {
    left: x === 'left' ? between(0, left + across, right - SMALLEST) : left,
    right: x === 'right' ? between(left + SMALLEST, right + across, 1) : right,
    top: y === 'top' ? between(0, top + down, bottom - SMALLEST) : top,
    bottom: y === 'bottom' ? between(top + SMALLEST, bottom + down, 1) : bottom,
  };
}

export function moveBox(box: CropBox, across: number, down: number): CropBox {
  'worklet';
  const x = between(-box.left, across, 1 - box.right);
  const y = between(-box.top, down, 1 - box.bottom);
  return {left: box.left + x, right: box.right + x, top: box.top + y, bottom: box.bottom + y};
}

/** The box around the same part of the picture, once that has made a quarter turn to the left. */
export const turnBox = ({left, top, right, bottom}: CropBox): CropBox => ({
  left: top,
  right: bottom,
  top: 1 - right,
  bottom: 1 - left,
});
