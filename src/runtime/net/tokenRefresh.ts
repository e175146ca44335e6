import {getSessionNumber} from '@/runtime/storage';
import {isRecord} from '@/runtime/util';
import {RequestFailure} from './request';
import {sessionEnded} from './sessionEnd';

const REFUSED = 471;
const NOT_RENEWED = 'Could not connect to Orvanta. Check your network and try again.';
const RENEWABLE = ['INVALID_TOKEN', 'EXPIRED_SESSION', 'SESSION_ALREADY_RENEWED'];
const FAILURES_TO_LOGOUT = 4;
/** As many as let a single call reach the failures that end the session. */
const REPLAYS = FAILURES_TO_LOGOUT;

/** What the server refuses is the token or the session, whatever was asked. */
export function tokenRefusal(failure: unknown): 'renew' | 'end' | undefined {
  if (!(failure instanceof RequestFailure) || Number(failure.reply?.status) !== REFUSED) return;
  const scenario = isRecord(failure.reply?.body) ? failure.reply.body.scenario : undefined;
  if (RENEWABLE.includes(scenario as string)) return 'renew';
  return scenario === 'INVALID_SESSION' ? 'end' : undefined;
}

/**
 * Renews the token when the server refuses it (HTTP 471): one renewal at a time, which all other
 * calls wait for, and then the refused ones are sent again. Their callers notice nothing.
 */
export function tokenRefresh(refreshToken: () => Promise<void>) {
  let renewals = 0;
  let running: Promise<boolean> | null = null;
  let failuresInARow = 0;

  async function renew(): Promise<boolean> {
    try {
      await refreshToken();
      failuresInARow = 0;
      return true;
    } catch {
      failuresInARow++;
      if (failuresInARow === FAILURES_TO_LOGOUT) {
        failuresInARow = 0;
        void sessionEnded();
      }
      return false;
    } finally {
      running = null;
    }
  }

  async function runningRenewal(): Promise<void> {
    if (running && !(await running)) throw new RequestFailure(NOT_RENEWED);
  }

  /** Waits for a renewal that began after the refused call was sent, or starts it. */
  async function renewedSince(renewalsAtSending: number): Promise<void> {
    if (renewals > renewalsAtSending) return runningRenewal();
    renewals++;
    running = renew();
    await running;
  }

  return <Request, Answer>(send: (request: Request) => Promise<Answer>) =>
    async (request: Request): Promise<Answer> => {
      const session = getSessionNumber();
      for (let replay = 0; ; replay++) {
        await runningRenewal();
        if (getSessionNumber() !== session) throw new RequestFailure(NOT_RENEWED);
        const renewalsAtSending = renewals;
        try {
          return await send(request);
        } catch (failure) {
          const refusal = tokenRefusal(failure);
          // A late answer to an earlier session says nothing about this one.
          if (!refusal || getSessionNumber() !== session) throw failure;
          if (refusal === 'end') await sessionEnded();
          if (refusal === 'end' || replay === REPLAYS) throw failure;
          await renewedSince(renewalsAtSending);
          if (getSessionNumber() !== session) throw failure;
        }
      }
    };
}
