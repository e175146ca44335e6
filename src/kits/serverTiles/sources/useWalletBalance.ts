import {useWallet} from '@/kits/ads';
import {formatIndianShortNumber} from '@/ui/format';
import {type TileData} from './tileData';

/** What the seller can still spend on ads. The tile waits unseen until it is known. */
export function useWalletBalance(): TileData {
  const {lastKnown} = useWallet();
  return {
    loading: false,
    figures: lastKnown && {
      walletBalance: formatIndianShortNumber(lastKnown.available_amount ?? 0),
    },
  };
}
