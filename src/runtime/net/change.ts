import {whileChanging} from '@/runtime/renewal';
import {onUserReset, withinSession} from '@/runtime/storage';
import {type RequestError, type RequestResult} from './MakeRequest';
import {type Change, type Once} from './request';
import {trying} from './tries';
import {maySendAgain, underWay} from './underWay';

type Result<Data> = Promise<RequestResult<Data>>;
type IsDone = () => Promise<unknown>;

/** What got no answer: each asks its record. The same change goes out again only if it was not done. */
const unsettled = new Map<string, IsDone>();
onUserReset(() => unsettled.clear());

const unknown = (message: string): {error: RequestError} => ({
  error: {message, isLost: true, isUnknown: true},
});
const nobodyKnows = unknown(
  'No answer came. It may be done already: please look before you try again.',
);
const LOOKED_FOR = 'if you try again, it is looked for first.';
const notFound = unknown(`No answer came. It may be done already: ${LOOKED_FOR}`);
const mayStillBeDone = unknown(`No clear answer came. It may still be done: ${LOOKED_FOR}`);

/** A clear no is told as it is. */
const isClear = ({isLost, httpStatus}: RequestError) => !isLost && !(Number(httpStatus) >= 500);

/** A reply whose body refuses is a refusal, too. */
function readAnswer<Data>(
  answer: RequestResult<Data>,
  refusal: Change<Data>['refusal'],
): RequestResult<Data> {
  const message = !answer.error && refusal?.(answer.data);
  return message ? {error: {message}} : answer;
}

async function lookUp<Data>(isDone: IsDone): Promise<RequestResult<Data> | false> {
  try {
    const found = await withinSession(isDone());
    return !!found && {data: (found === true ? {success: true} : found) as Data};
  } catch {
    return notFound;
  }
}

/** After anything but a clear answer the record decides: a yes may have got lost. */
async function sendUnlessDone<Data>(
  id: string,
  isDone: IsDone | undefined,
  send: () => Result<Data>,
): Result<Data> {
  const earlier = unsettled.get(id);
  const known = earlier && (await lookUp<Data>(earlier));
  if (known && known.error) return known;
  unsettled.delete(id);
  if (known) return known;

  const answer = await withinSession(send());
  // A refusal may only say that an earlier try was the yes.
  if (!answer.error || (!earlier && isClear(answer.error))) return answer;
  const isOpen = !isClear(answer.error);
  const found = isDone ? await lookUp<Data>(isDone) : answer.error.isLost && nobodyKnows;
  if (found && !found.error) return found;
  // What isn't done yet may still be on its way.
  if (isOpen && isDone) unsettled.set(id, isDone);
  return (isOpen && found) || answer;
}

/** Such a reply says neither yes nor no. */
const isEmpty = (reply: unknown) =>
  !reply || (typeof reply === 'object' && Object.keys(reply).length === 0);

const isAnswer = ({data, error}: RequestResult<unknown>, isSilent = false) =>
  error ? isClear(error) : isSilent || !isEmpty(data);

/** As long as its record doesn't show it, only the seller can say whether it is wanted once more. */
async function sendOnce<Data>(
  id: string,
  {look, isDone, question, isRetry, isSilent}: Once<Data>,
  send: () => Result<Data>,
): Result<Data> {
  const find = async (before: unknown) => {
    const found = before !== null && (await lookUp<Data>(() => isDone(before)));
    return found && !found.error ? found : undefined;
  };

  const sent = underWay(id);
  let earlier = sent.get();
  if (earlier) {
    const found = await find(earlier.known);
    if (found) sent.settle();
    if (found && isRetry) return found;
    if (!(await withinSession(maySendAgain(question(!!found))))) return found ?? mayStillBeDone;
    if (found) earlier = undefined;
  }
  const before = await withinSession(look().catch(() => null));
  // The app may be closed while it waits, or the session end.
  sent.keep(before);
  const answer = await withinSession(
    send().then(answer => {
      if (isAnswer(answer, isSilent)) sent.settle(answer.error && earlier);
      return answer;
    }),
  );
  if (isAnswer(answer, isSilent)) return answer;
  const found = await find(before);
  if (found) sent.settle();
  return found ?? mayStillBeDone;
}

/** Pressed again meanwhile, on another screen, it is still the same one. */
const running = new Map<string, Result<unknown>>();
onUserReset(() => running.clear());

function joinRunning<Data>(id: string, begin: () => Result<Data>): Result<Data> {
  const known = running.get(id) as Result<Data> | undefined;
  if (known) return known;
  const result = begin().finally(() => running.delete(id));
  running.set(id, result);
  return result;
}

/** Sends a change once and tells what became of it. */
export function sendChange<Data>(
  /** The same for the same change. */
  id: string,
  {changes, refusal, isDone, once}: Change<Data>,
  send: () => Result<Data>,
): Result<Data> {
  const ask = async () => readAnswer(await send(), refusal);
  return trying(id, () => {
    // What nobody sees can't be looked at: there the seller just tries again.
    if (changes === 'nothing if sent twice' || changes === 'nobody sees') return ask();
    return whileChanging(typeof changes === 'string' ? [changes] : changes, () =>
      once ? joinRunning(id, () => sendOnce(id, once, ask)) : sendUnlessDone(id, isDone, ask),
    );
  });
}
