import {__DEV__} from '@/runtime/config';
import {debugSettings} from '@/runtime/stores';
import {isRecord, parseJson} from '@/runtime/util';
import {RequestFailure, type APIClient, type Reply} from './request';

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

/* eslint-disable no-console */
const logging =
  (send: APIClient, isVerbose: boolean): APIClient =>
  async request => {
    const {method = 'get', path, params, headers, body} = request;
    const log = (prefix: string, line: unknown, parts: unknown[]) =>
      console.log(prefix, path, line, ...parts.map(masked));
    const replied = (prefix: string, reply: Reply) =>
      log(prefix, reply.status, isVerbose ? [reply.headers, reply.body] : []);

    log('HTTP_REQ =>', method, isVerbose ? [params, headers, body] : [params]);
    try {
      const reply = await send(request);
      replied('HTTP_RES =>', reply);
      return reply;
    } catch (failure) {
      if (failure instanceof RequestFailure && failure.reply) replied('HTTP_ERR =>', failure.reply);
      else log('HTTP_ERR =>', String(failure), []);
      throw failure;
    }
  };

/** Development builds log every call; release builds log nothing. */
export const withLog = (send: APIClient): APIClient =>
  __DEV__ ? logging(send, debugSettings.apiLoggerLevelVerbose === true) : send;
