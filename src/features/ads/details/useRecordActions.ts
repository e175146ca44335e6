import {useNavigation} from '@react-navigation/native';
import {type RequestResult} from '@/runtime/net';
import {uncover} from '@/ui/overlays';
import {type StatusAction, useStatusChange} from '../shared/toggle';
import {type Change} from './requests';

/**
 * What can be done on the page of a campaign or an ad group. It shows each change at once, and closes when
 * the record is deleted.
 */
export function useRecordActions(
  change: (action: StatusAction) => Promise<RequestResult<unknown>>,
  show: (change: Change) => void,
  onDeleted?: () => void,
) {
  const navigation = useNavigation();
  const {busy, run} = useStatusChange(change);
  const act = (action: StatusAction) => async () => {
    const isDone = await run(action);
    if (!isDone) return;
    if (action !== 'DELETE') return show(action);
    onDeleted?.();
    // A link may have led the seller elsewhere meanwhile.
    if (!navigation.isFocused()) return;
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
