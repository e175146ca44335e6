import {useWallet} from '@/kits/ads';
import {readableNum} from '@/ui/format';
import {type TileData} from './tileData';

/** What the seller can still spend on ads. */
export function useWalletBalance(): TileData {
  const {lastKnown, loading} = useWallet();
  const amount = lastKnown?.available_amount;
  return {
    loading: loading && !lastKnown,
    // Null is an empty wallet. A reply that names no amount doesn't say that there is none.
    figures: amount === undefined ? null : {walletBalance: readableNum(amount ?? 0)},
  };
}
