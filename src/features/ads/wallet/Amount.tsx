import {addCommas} from '@/ui/format';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {UNKNOWN} from '../shared/texts';
import {type Direction} from './transactions';

const looks = {
  CREDIT: {sign: '+', color: OvColors.Meadow},
  DEBIT: {sign: '-', color: OvColors.CoralDark},
};

interface AmountProps {
  type: Direction;
  value?: number | string | null;
}

/** Money that comes in or goes out: "- ₹1,23,456.5". */
export const Amount = ({type, value}: AmountProps) => (
  <Text selectable fontWeight="bold" color={looks[type].color}>
    {looks[type].sign} ₹{addCommas(value) || UNKNOWN}
  </Text>
);
