/*
 * A filled camera drawing that takes the colour it is given and is black without one.
 */
import {createIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

export const CameraIcon = createIcon('CameraIcon', {
  path: 'M9 2L7.17 4H4a2 2 0 0 0-2 2v12c0 1.1.9 2 2 2h16a2 2 0 0 0 2-2V6a2 2 0 0 0-2-2h-3.17L15 2zm3 15a5 5 0 1 1 0-10 5 5 0 0 1 0 10zm0-1.8a3.2 3.2 0 1 0 0-6.4 3.2 3.2 0 0 0 0 6.4z',
  fill: ({color}) => color || OvColors.Black,
});
