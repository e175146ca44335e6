import {useEffect} from 'react';
import {MakeRequest} from '@/runtime/net';
import {createUserPersistedStore, getSessionNumber, useStore} from '@/runtime/storage';
import {latestCall} from '@/runtime/util';
import {type AdsWalletBalance} from './records';

interface Wallet {
  /** The newest that the server has told. */
  known: AdsWalletBalance | null;
  /** Whether it still tells what the seller has. */
  isCurrent: boolean;
  /** Also before it is first asked for. */
  loading: boolean;
}

/** Kept, so that a tile about it does not come in late at every start. */
const wallet = createUserPersistedStore<Wallet>({
  storageKey: 'ADS_WALLET',
  initialState: {known: null, isCurrent: false, loading: true},
});

const calls = latestCall();

/** Every screen that shows the balance follows it. Ask again whenever money may have moved. */
export async function refreshWallet(): Promise<AdsWalletBalance | null> {
  const call = calls.begin();
  const session = getSessionNumber();
  wallet.setState({loading: true});
  const {data = null} = await MakeRequest<AdsWalletBalance>({path: 'pla/wallet'});
  if (session !== getSessionNumber()) return null;
  if (calls.isCurrent(call)) {
    wallet.setState({loading: false, isCurrent: !!data, ...(data && {known: data})});
  }
  return data;
}

/** The ads wallet, asked for when the screen opens. */
export function useWallet() {
  useEffect(() => void refreshWallet(), []);
  const {known, isCurrent, loading} = useStore(wallet, state => state);
  return {
    /** Null while nobody knows what is in it: an old figure would have the seller pay twice. */
    balance: isCurrent ? known : null,
    lastKnown: known,
    loading,
  };
}
