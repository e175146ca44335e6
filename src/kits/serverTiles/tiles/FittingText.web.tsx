import {type ComponentProps} from 'react';
import {Text} from '@/ui/text';
import {type FittingText as PhoneText} from './FittingText';

/** A browser shrinks no letters by itself. */
function shrink(line: HTMLElement | null) {
  if (!line || line.scrollWidth <= line.clientWidth) return;
  const size = parseFloat(getComputedStyle(line).fontSize);
  line.style.fontSize = `${(size * line.clientWidth) / line.scrollWidth}px`;
}

const shrinking: object = {ref: shrink};

export const FittingText = ({children, ...props}: ComponentProps<typeof PhoneText>) => (
  // The key has each text measured anew.
  <Text key={children} numberOfLines={1} {...props} {...shrinking}>
    {children}
  </Text>
);
