/*
 * Takes sign and colour from `type` alone, never from the value: a DEBIT of 200 gets "-" before
 * the rupees of 200, so amounts should come unsigned.
 */
import {rupees} from '@/ui/format';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Direction} from './transactions';

const looks = {
  CREDIT: {sign: '+', color: OvColors.Meadow},
  DEBIT: {sign: '-', color: OvColors.CoralDark},
};

interface AmountProps {
  type: Direction;
  value?: number | string | null;
}

/** Money that comes in or goes out: "- ₹1,23,456.50". */
export const Amount = ({type, value}: AmountProps) => (
  <Text selectable fontWeight="bold" color={looks[type].color}>
    {looks[type].sign} {rupees(value)}
  </Text>
);
