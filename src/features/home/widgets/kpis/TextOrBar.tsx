import {TextLoader} from '@/ui/display';
import {Text, type TextProps} from '@/ui/text';

/** A text, or a grey bar in its place while it is not known. */
export const TextOrBar = ({isKnown, ...text}: TextProps & {isKnown: boolean}) =>
  isKnown ? <Text {...text} /> : <TextLoader />;
