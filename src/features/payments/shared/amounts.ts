import {orvantaPalette, OvColors, OvTextColor} from '@/ui/theme';

/** As the server sends it: amounts may come as texts that are ready to be read. */
export type Amount = number | string;

/** By the minus sign in the text. */
export const getNegativeValueTextColor = (amount?: Amount | null): string =>
  String(amount ?? '').includes('-') ? OvColors.CoralDark : OvTextColor.BlackPrimary;

/** By the number: what is added is green. */
export const getAmountColor = (amount?: Amount | null): string =>
  typeof amount === 'string'
    ? orvantaPalette.BLACK_DARK
    : (amount ?? 0) >= 0
      ? orvantaPalette.GREEN_DARK
      : orvantaPalette.RED_DARK;

/** With the minus sign before the currency. An amount that is not known is not 0: it has no text. */
export const getRupeeFormatedNumber = (amount?: Amount | null): string => {
  const text = String(amount ?? '');
  return text && (text.startsWith('-') ? `-₹${text.slice(1)}` : `₹${text}`);
};

const settlementTypeColors: Record<string, string> = {
  prepaid: OvColors.Blue,
  postpaid: OvColors.Meadow,
};

export const getSettlementTypeTextColor = (type?: string | null): string | undefined =>
  settlementTypeColors[(type ?? '').toLowerCase()];
