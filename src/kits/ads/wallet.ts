import {MakeRequest, type RequestError} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {createUserPersistedStore, getSessionNumber, useStore} from '@/runtime/storage';
import {latestCall} from '@/runtime/util';
import {type AdsWalletBalance} from './records';

interface Wallet {
  /** The newest that the server has told. */
  known: AdsWalletBalance | null;
  /** Why nobody knows whether it still tells what the seller has. */
  error: RequestError | null;
  loading: boolean;
}

/** Kept, so that a tile about it does not come in late at every start. */
const wallet = createUserPersistedStore<Wallet>({
  storageKey: 'ADS_WALLET',
  initialState: {known: null, error: null, loading: false},
});

export const fetchWallet = () => MakeRequest<AdsWalletBalance>({path: 'pla/wallet'});

const calls = latestCall();

async function refresh(): Promise<void> {
  const call = calls.begin();
  const session = getSessionNumber();
  wallet.setState({loading: true});
  const {data, error = null} = await fetchWallet();
  if (session !== getSessionNumber() || !calls.isCurrent(call)) return;
  wallet.setState({loading: false, error, ...(data && {known: data})});
}

/** The ads wallet. Banks and running campaigns change it, too, so every look at it asks again. */
export function useWallet() {
  const {known, error, loading} = useStore(wallet, state => state);
  useRenewal(refresh, true);
  return {
    /** Null while nobody knows what is in it: an old figure would have the seller pay twice. */
    balance: error ? null : known,
    lastKnown: known,
    loading,
  };
}
