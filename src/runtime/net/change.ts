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
const mayBeDone = unknown('No clear answer came. It may be done already: try again to make sure.');
const onlyEarlier: {error: RequestError} = {
  error: {message: 'What you sent before has arrived. Nothing more was sent.', isLost: true},
};

/** A clear no is told as it is. */
const isClear = ({isLost, httpStatus}: RequestError) => !isLost && !(Number(httpStatus) >= 500);

/** A reply whose body refuses is a refusal, too; one of nothing but `null` says neither yes nor no. */
function readAnswer<Data>(
  answer: RequestResult<Data>,
  refusal: Change<Data>['refusal'],
): RequestResult<Data> {
  const message = !answer.error && refusal?.(answer.data);
  if (!message) return answer;
  const values = Object.values(answer.data ?? {});
  const isNeither = values.length > 0 && values.every(value => value === null);
  return {error: {message, isLost: isNeither, isUnknown: isNeither}};
}

async function lookUp<Data>(isDone: IsDone): Promise<RequestResult<Data> | false> {
  try {
    const found = await withinSession(isDone());
    return !!found && {data: (found === true ? {success: true} : found) as Data};
  } catch {
    return mayBeDone;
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
  const {isLost, isUnknown} = answer.error;
  if (!isDone) return isLost ? nobodyKnows : answer;
  const found = await lookUp<Data>(isDone);
  if (found && !found.error) return found;
  if (isClear(answer.error)) return answer;
  // What isn't done yet may still be on its way.
  unsettled.set(id, isDone);
  return found || isUnknown ? mayBeDone : answer;
}

/** Such a reply says neither yes nor no. */
const isEmpty = (reply: unknown) =>
  !reply || (typeof reply === 'object' && Object.values(reply).every(value => value === null));

/** By `errors` in a good reply GraphQL refuses, or tells of what broke down behind it. */
const isOfGraphQL = ({errors, httpStatus}: RequestError) => !!errors && !httpStatus;

const isAnswer = ({data, error}: RequestResult<unknown>, isSilent = false) =>
  error ? isClear(error) && !isOfGraphQL(error) : !isEmpty(data) || (isSilent && !!data);

/** One call of what is wanted once. */
interface Sent {
  body: unknown;
  /** What its record held then; null where it couldn't be read. */
  before: unknown;
}

/** As long as its record doesn't show it, only the seller can say whether it is wanted once more. */
async function sendOnce<Data>(
  body: unknown,
  {name, look, isDone, question, isRetry, amend, isSilent}: Once<Data>,
  send: () => Result<Data>,
): Result<Data> {
  /** What its record shows of it, if anything; nothing is said where that can't be read. */
  const find = async ({before, body}: Sent) => {
    const found = before !== null && (await lookUp<Data>(() => isDone(before, body)));
    return before === null || (found && found.error) ? undefined : found;
  };

  const sent = underWay<Sent>(name);
  let earlier = sent.get();
  if (earlier) {
    const {known} = earlier;
    const found = await find(known);
    const isSame = JSON.stringify(known.body) === JSON.stringify(body);
    if (found && (isSame || amend)) sent.settle();
    if (found && isRetry && isSame) return found;
    if (found && isRetry && amend) return amend(found.data);
    const isNewWish = !!found && !isRetry && !isSame;
    const asked = question(!!found, known.body, isNewWish);
    if (asked && !(await withinSession(maySendAgain(asked)))) {
      if (!found) return mayBeDone;
      return isSame ? found : onlyEarlier;
    }
    if (found) earlier = undefined;
  }
  const now: Sent = {body, before: await withinSession(look().catch(() => null))};
  // The app may be closed while it waits, or the session end.
  sent.keep(now);
  const answer = await withinSession(
    send().then(answer => {
      if (isAnswer(answer, isSilent)) sent.settle(answer.error && earlier);
      return answer;
    }),
  );
  if (isAnswer(answer, isSilent)) return answer;
  const found = await find(now);
  const isRefused = found === false && !!answer.error && isOfGraphQL(answer.error);
  if (found || isRefused) sent.settle(isRefused ? earlier : undefined);
  return found || (isRefused ? answer : mayBeDone);
}

/** By the name of what is wanted once. */
const running = new Map<string, {id: string; result: Result<unknown>}>();
onUserReset(() => running.clear());

/** Pressed again meanwhile, on another screen, it is still the same one. Another one waits for its end. */
function joinRunning<Data>(name: string, id: string, begin: () => Result<Data>): Result<Data> {
  const known = running.get(name);
  if (known?.id === id) return known.result as Result<Data>;
  const result = (known ? known.result.then(begin) : begin()).finally(() => {
    if (running.get(name)?.result === result) running.delete(name);
  });
  running.set(name, {id, result});
  return result;
}

/** Sends a change once and tells what became of it. */
export function sendChange<Data>(
  /** The same for the same change. */
  id: string,
  {changes, refusal, isDone, once}: Change<Data>,
  send: () => Result<Data>,
  body?: unknown,
): Result<Data> {
  const ask = async () => readAnswer(await send(), refusal);
  return trying(once?.name ?? id, () => {
    // What nobody sees can't be looked at: there the seller just tries again.
    if (changes === 'nothing' || changes === 'nothing if sent twice' || changes === 'nobody sees') {
      return ask();
    }
    return whileChanging(typeof changes === 'string' ? [changes] : changes, () =>
      once
        ? joinRunning(once.name, id, () => sendOnce(body, once, ask))
        : sendUnlessDone(id, isDone, ask),
    );
  });
}
