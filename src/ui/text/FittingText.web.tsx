import {Text, type TextProps} from 'react-native';

/** A browser shrinks no letters by itself. */
function shrink(line: HTMLElement | null) {
  if (!line) return;
  const words = document.createRange();
  words.selectNodeContents(line);
  // What `scrollWidth` says is rounded, and half a point too much cuts the end off, too.
  const [needed, room] = [words, line].map(part => part.getBoundingClientRect().width);
  if (!room || needed <= room) return;
  const size = parseFloat(getComputedStyle(line).fontSize);
  // Letters don't shrink quite evenly.
  line.style.fontSize = `${(size * (room - 1)) / needed}px`;
}

const shrinking: object = {ref: shrink};

export const FittingText = ({adjustsFontSizeToFit, ...props}: TextProps) => (
  // The key has each text measured anew.
  <Text key={String(props.children)} {...props} numberOfLines={1} {...shrinking} />
);
