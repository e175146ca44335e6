import {type RequestError, serverWords} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';

export const SOMETHING_WENT_WRONG = 'Something went wrong! Please try again later';

/** Tells the seller why a call failed: in the server's words, `instead` where it gave none. */
export const showFailure = (error: RequestError, instead = SOMETHING_WENT_WRONG) =>
  snackbar.show({text: serverWords(error, instead), error});
