import {refreshWallet, type WalletFundSource} from '@/kits/ads';
import {amountIn} from './WalletHead';

/** What has come from there so far; undefined when the wallet can't be read. */
export const readBalance = async (source: WalletFundSource) =>
  amountIn(await refreshWallet(), source);

/**
 * Tells whether money has reached the wallet when its own reply is lost. Ads go on spending
 * meanwhile, so it may have grown by a little less.
 */
export const hasArrived = (amount: number, before: number, now: number) =>
  now - before > amount / 2;
