import {type RequestError} from '@/runtime/net';
import {useSnackbar} from '@/ui/overlays';

export const SOMETHING_WENT_WRONG = 'Something went wrong! Please try again later';

/** Tells the seller why a call failed: in the server's words, `instead` where it gave none. */
export function useShowFailure() {
  const [, {show}] = useSnackbar();
  return ({message}: RequestError, instead = SOMETHING_WENT_WRONG) =>
    show({text: message || instead, variant: 'negative'});
}
