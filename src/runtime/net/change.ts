import {whileChanging} from '@/runtime/renewal';
import {onUserReset} from '@/runtime/storage';
import {type RequestError, type RequestResult} from './MakeRequest';
import {type Change} from './request';

type IsDone = NonNullable<Change<never>['isDone']>;

/** What got no answer: each asks its record. The same change goes out again only if it was not done. */
const unsettled = new Map<string, IsDone>();
onUserReset(() => unsettled.clear());

const nobodyKnows: {error: RequestError} = {
  error: {
    message: 'No answer came. It may be done already: please look before you try again.',
    isLost: true,
    isUnknown: true,
  },
};

/** A reply whose body refuses is a refusal, too. */
export function readAnswer<Data>(
  answer: RequestResult<Data>,
  refusal: Change<Data>['refusal'],
): RequestResult<Data> {
  const message = !answer.error && refusal?.(answer.data);
  return message ? {error: {message}} : answer;
}

/**
 * Sends a change once and tells what became of it. After anything but a yes the record decides: the
 * answer may have got lost, and a refusal may only say that it was done before.
 */
export function sendChange<Data>(
  /** The same for the same change. */
  id: string,
  {changes, refusal, isDone}: Change<Data>,
  send: () => Promise<RequestResult<Data>>,
): Promise<RequestResult<Data>> {
  const lookUp = async (isDone: IsDone): Promise<RequestResult<Data> | false> => {
    try {
      const found = await isDone();
      return found && {data: (found === true ? {success: true} : found) as Data};
    } catch {
      return nobodyKnows;
    }
  };

  return whileChanging(kindsOf(changes), async () => {
    const earlier = unsettled.get(id);
    const known = earlier && (await lookUp(earlier));
    if (known && known.error) return known;
    unsettled.delete(id);
    if (known) return known;

    const answer = readAnswer(await send(), refusal);
    if (!answer.error) return answer;
    const {isLost, httpStatus} = answer.error;
    // A clear no is told as it is, unless an earlier try may have been the yes.
    if (!isLost && !earlier && !(Number(httpStatus) >= 500)) return answer;
    // What nobody sees can't be looked at: there the seller just tries again.
    const isInDoubt = isLost && changes !== 'nobody sees';
    const found = isDone ? await lookUp(isDone as IsDone) : isInDoubt && nobodyKnows;
    if (found && !found.error) return found;
    // What isn't done yet may still be on its way.
    if (isLost && isDone) unsettled.set(id, isDone as IsDone);
    return (isLost && found) || answer;
  });
}

function kindsOf(changes: Change['changes']) {
  if (typeof changes !== 'string') return changes;
  return changes === 'nothing' || changes === 'nobody sees' ? [] : [changes];
}
