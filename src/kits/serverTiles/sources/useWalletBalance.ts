import {useWallet} from '@/kits/ads';
import {readableNum} from '@/ui/format';
import {type TileData} from './tileData';

/** What the seller can still spend on ads. The tile waits unseen until it is known. */
export function useWalletBalance(): TileData {
  const {lastKnown} = useWallet();
  return {
    loading: false,
    figures: lastKnown && {
      walletBalance: readableNum(lastKnown.available_amount ?? 0),
    },
  };
}
