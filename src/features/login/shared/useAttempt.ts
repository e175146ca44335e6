import {Keyboard} from 'react-native';
import {type RequestResult, useRequest} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';

/** A request that the seller may have to try again: what the last try came to is no longer said then. */
export function useAttempt<Args extends unknown[], Data>(
  request: (...args: Args) => Promise<RequestResult<Data>>,
) {
  const [{loading, data}, {submit}] = useRequest(request);
  const attempt = (...args: Args) => {
    snackbar.hide();
    // What is told next needs the room.
    Keyboard.dismiss();
    return submit(...args);
  };
  return [{loading, data}, attempt] as const;
}
