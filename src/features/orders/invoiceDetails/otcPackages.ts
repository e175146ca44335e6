import {isValidAlphaNumeric, isValidMaxExpiry, isValidMinExpiry} from './fields';

/** What the seller declares of one package of a medicine. */
export interface OtcPackage {
  /** Tells the packages of a line apart, also after one was removed. */
  id: number;
  batch_number: string;
  manufacturer_name: string;
  expiry_date?: Date;
  quantity: string;
}

export const firstPackage: OtcPackage = {
  id: 1,
  batch_number: '',
  manufacturer_name: '',
  quantity: '',
};

export const withFurtherPackage = (packages: OtcPackage[]): OtcPackage[] => {
  const lastId = packages[packages.length - 1].id;
  return [...packages, {...firstPackage, id: lastId + 1, quantity: '0'}];
};

/** Pieces are whole: the digits before any point. */
export const piecesIn = ({quantity}: OtcPackage): number => parseInt(quantity, 10);

/** The pieces of all packages; 0 while one of them is still to be counted. */
export const totalPieces = (packages: OtcPackage[]): number =>
  packages.reduce((sum, pack) => sum + piecesIn(pack), 0) || 0;

/**
 * Whether the packages may be declared so. Only the quantity has to be filled in: of the other
 * mandatory fields the server has the last word.
 */
export function isValidOtcRow(pack: OtcPackage, ordered: number, mandatory: string[]): boolean {
  const {batch_number, manufacturer_name, expiry_date} = pack;
  const rules: Record<string, boolean> = {
    batch_no: !batch_number || isValidAlphaNumeric(batch_number),
    manufacturer_name: !manufacturer_name || isValidAlphaNumeric(manufacturer_name),
    expiry_date: !expiry_date || (isValidMinExpiry(expiry_date) && isValidMaxExpiry(expiry_date)),
    quantity: piecesIn(pack) > 0 && piecesIn(pack) <= ordered,
  };
  return mandatory.every(field => rules[field] ?? true);
}
