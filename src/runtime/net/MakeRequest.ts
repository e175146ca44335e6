import {isRecord} from '@/runtime/util';
import {mapiClient} from './clients';
import {sendChange} from './change';
import {type Change, type RequestConfig, RequestFailure, type SentCall} from './request';
import {trying} from './tries';

/**
 * What the server sends for a type: whatever may be missing may be `null` as well, at every depth.
 * (A default in a pattern stands in for a missing value, never for `null`.)
 */
export type Sent<Data> = Data extends string
  ? Data
  : Data extends object
    ? {[Name in keyof Data]: Sent<Data[Name]> | (undefined extends Data[Name] ? null : never)}
    : Data;

/**
 * Fields that the server may leave out or send as `null`, for a reply's type:
 *
 *     interface Listing extends Optional<{title: string; stock: number}> {
 *       id: string; // always there
 *     }
 */
export type Optional<Fields> = Sent<Partial<Fields>>;

/** Why a call failed: the server's own words where it sent any. */
export interface RequestError {
  message?: string;
  code?: string;
  /** Missing where the server was not reached. 404: what was asked for is gone. */
  httpStatus?: number;
  /** No word of the server came: a change may have been made all the same. */
  isLost?: boolean;
  /** Nor can anybody tell yet whether it was: the server may still be at it. */
  isUnknown?: boolean;
  [field: string]: unknown;
}

/** What every request function resolves. It never rejects. */
export type RequestResult<Data> =
  {data: Data; error?: undefined} | {data?: undefined; error: RequestError};

/** What a seller reads of a failure: the screen's own words, unless no word of the server came. */
export const ownWords = ({isLost, message}: RequestError, words: string): string =>
  (isLost && message) || words;

/**
 * What a seller reads of anything that went wrong, an upload or a thrown error, too: the server's words
 * where it sent any, else the app's own.
 */
export function serverWords(failure: unknown, instead: string): string {
  const {message, body} =
    failure instanceof Error ? errorOf(failure) : isRecord(failure) ? failure : {};
  const words = isRecord(body) ? body.message : message;
  return typeof words === 'string' && words ? words : instead;
}

/** The record itself, for an `isDone`, which rejects where it can't be asked. */
export function dataOf<Data>({data, error}: RequestResult<Data>): Data {
  if (error) throw new Error(error.message);
  return data as Data;
}

/** Whether what a deletion was to take away is gone; rejects where nobody can tell. */
export function isGone(result: RequestResult<unknown>): boolean {
  if (result.error?.httpStatus === 404) return true;
  dataOf(result);
  return false;
}

function errorOf(failure: unknown): RequestError {
  // Its words are for engineers.
  if (!(failure instanceof RequestFailure)) return {cause: failure};
  const {reply, end} = failure;
  const {message, ...words} = isRecord(reply?.body) ? reply.body : {message: failure.message};
  return {
    ...words,
    // Screens show it as it is, and only a text can be shown.
    ...(typeof message === 'string' && {message}),
    ...(reply && {httpStatus: reply.status}),
    ...(end && end !== 'refused' && {isLost: true}),
    ...(end === 'too slow' && {isUnknown: true}),
  };
}

const nameOf = ({method, path, params, body}: SentCall) =>
  JSON.stringify([method, path, params, body]);

/** Sends a call and resolves with the answer itself, whatever became of a change. */
export const sendCall = <Data>(
  call: SentCall,
  APIClient = mapiClient,
): Promise<RequestResult<Data>> =>
  trying(nameOf(call), async () => {
    try {
      const {status, body} = await APIClient(call);
      return {data: (status === 204 ? {success: true} : body) as Data};
    } catch (failure) {
      return {error: errorOf(failure)};
    }
  });

/** Sends a call and resolves with the reply's body or with the error. */
export async function MakeRequest<Data = unknown>(
  request: RequestConfig<Sent<Data>>,
  {APIClient = mapiClient} = {},
): Promise<RequestResult<Sent<Data>>> {
  const send = () => sendCall<Sent<Data>>(request, APIClient);
  if (!('changes' in request)) return send();
  return sendChange(nameOf(request), request, send, request.body);
}

/** A form-encoded POST, as the login calls are. */
export const postForm = <Data>(
  path: string,
  fields: Record<string, string>,
  {changes = 'nobody sees', headers}: Partial<Change> & {headers?: Record<string, string>} = {},
): Promise<RequestResult<Sent<Data>>> =>
  MakeRequest<Data>({
    method: 'post',
    path,
    changes,
    body: new URLSearchParams(fields).toString(),
    headers: {...headers, 'Content-Type': 'application/x-www-form-urlencoded'},
  });
