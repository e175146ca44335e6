import {isRecord} from '@/runtime/util';
import {mapiClient} from './clients';
import {RequestFailure, type RequestConfig} from './request';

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
  [field: string]: unknown;
}

/** What every request function resolves. It never rejects. */
export type RequestResult<Data> =
  {data: Data; error?: undefined} | {data?: undefined; error: RequestError};

function errorOf(failure: unknown): RequestError {
  const reply = failure instanceof RequestFailure ? failure.reply : undefined;
  const {message, ...words} = isRecord(reply?.body)
    ? reply.body
    : {message: failure instanceof Error ? failure.message : 'failed'};
  return {
    ...words,
    // Screens show it as it is, and only a text can be shown.
    ...(typeof message === 'string' && {message}),
    ...(reply && {httpStatus: reply.status}),
  };
}

/** Sends a call and resolves with the reply's body or with the error. */
export async function MakeRequest<Data = unknown>(
  request: RequestConfig,
  {APIClient = mapiClient} = {},
): Promise<RequestResult<Sent<Data>>> {
  try {
    const {status, body} = await APIClient(request);
    return {data: (status === 204 ? {success: true} : body) as Sent<Data>};
  } catch (failure) {
    return {error: errorOf(failure)};
  }
}

/** A form-encoded POST, as the login calls are. */
export const postForm = <Data>(
  path: string,
  fields: Record<string, string>,
  headers?: Record<string, string>,
): Promise<RequestResult<Sent<Data>>> =>
  MakeRequest<Data>({
    method: 'post',
    path,
    body: new URLSearchParams(fields).toString(),
    headers: {...headers, 'Content-Type': 'application/x-www-form-urlencoded'},
  });
