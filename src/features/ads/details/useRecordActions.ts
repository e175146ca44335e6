import {useNavigation} from '@react-navigation/native';
import {type RequestResult} from '@/runtime/net';
import {type StatusAction, useStatusChange} from '../shared/toggle';

/** What can be done on the page of a campaign or an ad group. It closes once that is deleted. */
export function useRecordActions(
  change: (action: StatusAction) => Promise<RequestResult<unknown>>,
) {
  const navigation = useNavigation();
  const {busy, run} = useStatusChange(change);
  const act = (action: StatusAction) => async () => {
    const isDone = await run(action);
    // A link may have led the seller elsewhere meanwhile.
    if (isDone && action === 'DELETE' && navigation.isFocused()) navigation.goBack();
  };
  const handlers = {
    PAUSE: act('PAUSE'),
    RESUME: act('RESUME'),
    ABORT: act('ABORT'),
    DELETE: act('DELETE'),
  };
  return {busy, handlers};
}
