import {Text, type TextProps} from 'react-native';

/**
 * A browser shrinks no letters by itself. A line has its width only once it is seen: its tab may be drawn
 * long before.
 */
const seen = new ResizeObserver(lines =>
  lines.forEach(({target}) => {
    seen.unobserve(target);
    shrink(target as HTMLElement);
  }),
);

function shrink(line: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(line);
  // What `scrollWidth` says is rounded, and half a point too much cuts the end off, too.
  const [needed, room] = [words, line].map(part => part.getBoundingClientRect().width);
  if (needed <= room) return;
  const size = parseFloat(getComputedStyle(line).fontSize);
  // Letters don't shrink quite evenly.
  line.style.fontSize = `${(size * (room - 1)) / needed}px`;
}

const shrinking: object = {ref: (line: Element | null) => line && seen.observe(line)};

export const FittingText = ({adjustsFontSizeToFit, style, ...props}: TextProps) => (
  <Text
    // Has each text measured anew.
    key={String(props.children)}
    {...props}
    numberOfLines={1}
    // As on phones, where what stands beside it gives way.
    style={[{flexShrink: 0}, style]}
    {...shrinking}
  />
);
