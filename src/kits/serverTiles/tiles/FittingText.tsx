import {Text, type TextProps} from '@/ui/text';

interface FittingTextProps extends TextProps {
  children: string;
}

/** One line, in smaller letters where it would not fit. */
export const FittingText = (props: FittingTextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit {...props} />
);
