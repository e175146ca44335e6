import {type Amount} from '@/ui/format';
import {orvantaPalette, OvColors, OvTextColor} from '@/ui/theme';

/** By the minus sign in the text. */
export const getNegativeValueTextColor = (amount: Amount): string =>
  String(amount ?? '').includes('-') ? OvColors.CoralDark : OvTextColor.BlackPrimary;

/** By the number: what is added is green. */
export const getAmountColor = (amount: Amount): string =>
  typeof amount === 'string'
    ? orvantaPalette.BLACK_DARK
    : (amount ?? 0) >= 0
      ? orvantaPalette.GREEN_DARK
      : orvantaPalette.RED_DARK;

const settlementTypeColors: Record<string, string | undefined> = {
  prepaid: OvColors.Blue,
  postpaid: OvColors.Meadow,
};

export const getSettlementTypeTextColor = (type?: string | null) =>
  settlementTypeColors[(type ?? '').toLowerCase()];
