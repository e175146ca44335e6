import {__DEV__} from '@/runtime/config';
import {debugSettings} from '@/runtime/stores';
import {isRecord, parseJson} from '@/runtime/util';
import {RequestFailure, type APIClient, type Reply, type RequestConfig} from './request';

/** Names of fields and headers that must not be read off a console. */
const SECRETS = new Set([
  'x_token',
  'x_checksum',
  'session_id',
  'cookies',
  'password',
  'new_password',
  'otp',
  'token',
  'token_id',
  'recovery_id',
]);

/** The same value with "***" for every secret in it; texts that hold fields are read first. */
export function masked(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(masked);
  if (isRecord(value)) {
    return Object.fromEntries(
      Object.entries(value).map(([name, part]) => [
        name,
        SECRETS.has(name.toLowerCase()) ? '***' : masked(part),
      ]),
    );
  }
  if (typeof value !== 'string') return value;
  const fields = parseJson(value, null) ?? (value.includes('=') ? formFields(value) : null);
  return isRecord(fields) || Array.isArray(fields) ? masked(fields) : value;
}

const formFields = (text: string) => Object.fromEntries(new URLSearchParams(text));

type Level = 'minimal' | 'verbose';

const requestEntry = (
  {method = 'get', path, params, headers, body}: RequestConfig,
  level: Level,
) => (level === 'minimal' ? [method, path, params] : [method, path, params, headers, body]);

const replyEntry = ({path}: RequestConfig, {status, headers, body}: Reply, level: Level) =>
  level === 'minimal' ? [path, status] : [path, status, headers, body];

/* eslint-disable no-console */
const logging =
  (send: APIClient, level: Level): APIClient =>
  async request => {
    const log = (prefix: string, entry: unknown[]) => console.log(prefix, ...entry.map(masked));
    log('HTTP_REQ =>', requestEntry(request, level));
    try {
      const reply = await send(request);
      log('HTTP_RES =>', replyEntry(request, reply, level));
      return reply;
    } catch (failure) {
      const reply = failure instanceof RequestFailure ? failure.reply : undefined;
      log(
        'HTTP_ERR =>',
        reply ? replyEntry(request, reply, level) : [request.path, String(failure)],
      );
      throw failure;
    }
  };

/** Development builds log every call; release builds log nothing. */
export const withLog = (send: APIClient): APIClient =>
  __DEV__ ? logging(send, debugSettings.apiLoggerLevelVerbose ? 'verbose' : 'minimal') : send;
