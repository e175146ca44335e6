import {type ComponentType} from 'react';
import {createIcon, type IconProps} from '@/ui/icons';
import {bin} from '@/ui/icons/drawings/bin';
import {check} from '@/ui/icons/drawings/check';
import {pen} from '@/ui/icons/drawings/pen';
import {rupee} from '@/ui/icons/drawings/rupee';
import {wallet} from '@/ui/icons/drawings/wallet';
import {OvColors} from '@/ui/theme';

/** Keeps its colour in both looks of the app. */
const adsIcon = (
  name: string,
  path: string,
  {usual = OvColors.Blue, viewBox}: {usual?: string; viewBox?: string} = {},
) => createIcon(name, {path, viewBox, fill: ({color}) => color ?? usual});

export type AdsIcon = ComponentType<IconProps>;

export const AbortIcon = adsIcon(
  'AbortIcon',
  'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM4 12a8 8 0 0 1 12.9-6.31L5.69 16.9A7.9 7.9 0 0 1 4 12zm8 8a7.9 7.9 0 0 1-4.9-1.69L18.31 7.1A8 8 0 0 1 12 20z',
);
export const PauseIcon = adsIcon('PauseIcon', 'M6 19h4V5H6zm8-14v14h4V5z');
export const PlayIcon = adsIcon('PlayIcon', 'M8 5v14l11-7z');
export const BinIcon = adsIcon('BinIcon', bin);
export const PenIcon = adsIcon('PenIcon', pen, {viewBox: '-3 -2 24 24'});
export const TickIcon = adsIcon('TickIcon', check, {usual: OvColors.White});
export const MinusIcon = adsIcon('MinusIcon', 'M19 13H5v-2h14z');
export const RightArrowIcon = adsIcon(
  'RightArrowIcon',
  'M12 4l-1.41 1.41L16.17 11H4v2h12.17l-5.58 5.59L12 20l8-8z',
);
export const HorizontalThreeDotIcon = adsIcon(
  'HorizontalThreeDotIcon',
  'M6 10a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm12 0a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm-6 0a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
);
export const EqualIcon = adsIcon('EqualIcon', 'M3 7h18v3H3zm0 7h18v3H3z', {usual: OvColors.Gray4});
export const DivideIcon = adsIcon(
  'DivideIcon',
  'M3 11h18v2H3zM12 4a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm0 12a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
  {usual: OvColors.Gray4},
);
export const RupeeIcon = adsIcon('RupeeIcon', rupee, {usual: OvColors.Black});
export const WalletIcon = adsIcon('WalletIcon', wallet);
