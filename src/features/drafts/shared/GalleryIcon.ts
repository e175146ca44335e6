import {createIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

export const GalleryIcon = createIcon('GalleryIcon', {
  path: 'M19 5v14H5V5zm0-2H5a2 2 0 0 0-2 2v14c0 1.1.9 2 2 2h14a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2zm-4.86 8.86l-3 3.87L9 13.14 6 17h12z',
  fill: ({color}) => color || OvColors.Gray4,
});
