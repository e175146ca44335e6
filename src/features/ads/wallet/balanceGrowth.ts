import {type AdsWalletBalance, refreshWallet, type WalletFundSource} from '@/kits/ads';
import {amountIn} from './WalletHead';

/**
 * Tells whether money has reached the wallet when its own reply is lost. `begin` before it is sent;
 * undefined when the wallet can't be read.
 */
export async function watchBalance(source: WalletFundSource, amount: number) {
  const read = (wallet: AdsWalletBalance | null) => amountIn(wallet, source);
  const before = read(await refreshWallet());
  if (before === undefined) return undefined;
  return async () => {
    const now = read(await refreshWallet());
    // Ads go on spending meanwhile, so it may have grown by a little less.
    return now !== undefined && now - before > amount / 2;
  };
}
