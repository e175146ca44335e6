import {createIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

const drawing = (name: string, path: string) =>
  createIcon(name, {path, size: 16, fill: ({color}) => color ?? OvColors.White});

const sun = 'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10z';
const halfSun = 'M5 17a7 7 0 0 1 14 0z';
const upperRays = 'M11 1h2v4h-2zM3.5 5 5 3.5l2.8 2.8-1.5 1.5zM16.2 6.3 19 3.5 20.5 5l-2.8 2.8z';
const lowerRays =
  'M11 19h2v4h-2zM3.5 19 5 20.5l2.8-2.8-1.5-1.5zM16.2 17.7l2.8 2.8 1.5-1.5-2.8-2.8z';
const sideRays = 'M1 11h4v2H1zM19 11h4v2h-4z';
const horizon = 'M1 18.5h22v2H1z';

export const MorningIcon = drawing('MorningIcon', halfSun + upperRays + horizon);
export const NoonIcon = drawing('NoonIcon', sun + upperRays + lowerRays + sideRays);
export const EveningIcon = drawing('EveningIcon', `${halfSun}${horizon}M6 22h12v2H6z`);
export const NightIcon = drawing('NightIcon', 'M20 15.5A9 9 0 0 1 8.5 4 9 9 0 1 0 20 15.5z');

export const ParcelIcon = drawing(
  'ParcelIcon',
  'M12 2 3 6.5v11L12 22l9-4.5v-11zm0 2.2L17.8 7 12 9.9 6.2 7zM5 8.6l6 3v7.7l-6-3zm8 10.7v-7.7l6-3v7.7z',
);
