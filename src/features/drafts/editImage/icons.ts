/*
 * Draws the two icons of the photo editor; a color given by the caller goes before the default
 * one, as with the white that the editor passes.
 */
import {createIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

export const RotateIcon = createIcon('RotateIcon', {
  path: 'M7.34 6.41L.86 12.9l6.49 6.48 6.49-6.48zM3.69 12.9l3.66-3.66L11 12.9l-3.66 3.66zm15.67-6.26A8.95 8.95 0 0 0 13 4V.76L8.76 5 13 9.24V6a7 7 0 1 1-2.84 13.39l-1.49 1.49A9 9 0 1 0 19.36 6.64z',
  fill: ({color}) => color || OvColors.Blue,
});

export const SendIcon = createIcon('SendIcon', {
  path: 'M2 21l21-9L2 3v7l15 2-15 2z',
  fill: ({color}) => color || OvColors.YellowBrand,
});
