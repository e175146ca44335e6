import {createPressableIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

export const RetryIcon = createPressableIcon('RetryIcon', 'Retry', {
  path: 'M17.65 6.35A8 8 0 1 0 19.73 14h-2.08A6 6 0 1 1 12 6c1.66 0 3.14.69 4.22 1.78L13 11h7V4z',
  fill: ({color}) => color || OvColors.Blue,
});
