import {rupees} from '@/ui/format';
import {Text, type TextProps} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const kinds = {
  GAIN: {sign: '(+) ', color: OvColors.Green5},
  LOSS: {sign: '(-) ', color: OvColors.CoralDark},
  NEUTRAL: {sign: '', color: OvColors.Black},
};

interface CustomRupeeProps extends Omit<TextProps, 'type'> {
  type?: keyof typeof kinds;
  value?: number | string | null;
  /** Leaves the text in the colour of its style. */
  noColor?: boolean;
}

/** An amount that says whether the seller gains or loses it. */
export function CustomRupee({type = 'NEUTRAL', value, noColor, ...rest}: CustomRupeeProps) {
  const {sign, color} = kinds[type];
  return (
    <Text color={noColor ? undefined : color} {...rest}>
      {sign + rupees(value)}
    </Text>
  );
}
