import {useWallet} from '@/kits/ads';
import {readableNum} from '@/ui/format';
import {type TileData} from './tileData';

/** What the seller can still spend on ads. */
export function useWalletBalance(): TileData {
  const {lastKnown, loading} = useWallet();
  return {
    loading: loading && !lastKnown,
    figures: lastKnown && {
      walletBalance: readableNum(lastKnown.available_amount ?? 0),
    },
  };
}
