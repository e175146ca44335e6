import {OvColors} from '../theme/colours';
import {type IconProps} from './createIcon';
import {ChevronDown, ChevronDownIcon} from './glyphs';

/** Of a part that opens downwards. */
export function Chevron({isOpen, ...rest}: Pick<IconProps, 'size' | 'color'> & {isOpen: boolean}) {
  // The second icon draws upwards.
  const Icon = isOpen ? ChevronDownIcon : ChevronDown;
  return <Icon size={24} color={OvColors.BlackLight} {...rest} />;
}
