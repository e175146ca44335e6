import {remember, type Shop} from '../market';
import {cellsOf} from '../table';

/** What the tax office and the bank know of a shop. */
export interface Business {
  owner: string;
  gstin: string;
  bank: string;
  /** The last digits of the account; missing until the seller has named one. */
  account?: string;
  isAccountConfirmed: boolean;
  hasSignature: boolean;
}

// Account name | owner | GSTIN | bank | the account's last digits
const lines = `
  demo | Asha Rao | 29ABCPR1234A1Z4 | Deccan Merchants Bank, Jayanagar | 4417
  9876543210 | Meenakshi Sundaram | 33ABCPS1234B1ZC | Palar Valley Bank, Kanchipuram | 8052
  new@shop.test | Imran Khan | 29ABCPK1234C1Z7 | Deccan Merchants Bank, Shivajinagar | 3390
  smart | Rakesh Gupta | 29ABCFG1234D1ZU | Bank of Sahyadri, Peenya | 7126
  drawer | Kaveri Gowda | 29ABCPG1234E1Z7 | Mysuru Cooperative Bank | 2248
  hyper | Naveen Shetty | 29ABCFD1234F1ZT | Bank of Sahyadri, Koramangala | 5561
  onboarding | Sunita Das | 29ABCPD1234G1Z6 | Deccan Merchants Bank, Jayanagar |
  payout | Noor Fatima | 29ABCPF1234H1Z2 | Bank of Sahyadri, Shivajinagar | 9904`;

const rows = cellsOf(lines);

export const businessOf = remember(({seller}: Shop): Business => {
  const [, owner, gstin, bank, account] = rows.find(([name]) => name === seller.accountName)!;
  return {
    owner,
    gstin,
    bank,
    account: account || undefined,
    isAccountConfirmed: false,
    hasSignature: false,
  };
});
