import {ChevronDown, ChevronDownIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

/** Of a part that opens downwards. The second icon draws upwards. */
export const Chevron = ({isOpen}: {isOpen: boolean}) =>
  isOpen ? (
    <ChevronDownIcon size={24} color={OvColors.BlackLight} />
  ) : (
    <ChevronDown size={24} color={OvColors.BlackLight} />
  );
