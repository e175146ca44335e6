import {useNavigation} from '@react-navigation/native';
import {type RequestResult} from '@/runtime/net';
import {uncover} from '@/ui/overlays';
import {type StatusAction, useStatusChange} from '../shared/toggle';

/**
 * What can be done on the page of a campaign or an ad group. `show` brings what was done to the screens at
 * once; the page closes when the record is deleted.
 */
export function useRecordActions(
  change: (action: StatusAction) => Promise<RequestResult<unknown>>,
  show: (action: StatusAction) => void,
) {
  const navigation = useNavigation();
  const {busy, run} = useStatusChange(change);
  const act = (action: StatusAction) => async () => {
    const isDone = await run(action);
    if (!isDone) return;
    show(action);
    // A link may have led the seller elsewhere meanwhile.
    if (action !== 'DELETE' || !navigation.isFocused()) return;
    uncover();
    navigation.goBack();
  };
  const handlers = {
    PAUSE: act('PAUSE'),
    RESUME: act('RESUME'),
    ABORT: act('ABORT'),
    DELETE: act('DELETE'),
  };
  return {busy, handlers};
}
