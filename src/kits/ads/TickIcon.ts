import {createIcon} from '@/ui/icons';
import {check} from '@/ui/icons/drawings/check';
import {OvColors} from '@/ui/theme';

/** On a coloured button: white in both looks of the app. */
export const TickIcon = createIcon('TickIcon', {path: check, fill: () => OvColors.White});
