import {Text, type TextProps} from 'react-native';

/** A browser shrinks no letters by itself. */
function shrink(line: HTMLElement | null) {
  if (!line?.clientWidth || line.scrollWidth <= line.clientWidth) return;
  const size = parseFloat(getComputedStyle(line).fontSize);
  // Both widths are rounded: only a point less is sure to fit.
  line.style.fontSize = `${(size * (line.clientWidth - 1)) / line.scrollWidth}px`;
}

const shrinking: object = {ref: shrink};

export const FittingText = ({adjustsFontSizeToFit, ...props}: TextProps) => (
  // The key has each text measured anew.
  <Text key={String(props.children)} {...props} numberOfLines={1} {...shrinking} />
);
