import {useEffect} from 'react';
import {formatIndianShortNumber} from '@/ui/format';
import {MakeRequest, useRequest} from '@/runtime/net';
import {type TileData} from './tileData';

const fetchWallet = () => MakeRequest<{available_amount?: number | null}>({path: 'pla/wallet'});

/** Kept, so that the tile does not come in late on every visit. */
const cache = {id: 'pla/wallet', strategy: 'SWR'} as const;

/** What the seller can still spend on ads. The tile waits unseen until it is known. */
export function useWalletBalance(): TileData {
  const [{data}, {fetch}] = useRequest(fetchWallet, {cache});
  useEffect(() => void fetch(), [fetch]);
  const amount = data?.available_amount;
  return {
    loading: false,
    figures: amount === undefined ? null : {walletBalance: formatIndianShortNumber(amount ?? 0)},
  };
}
