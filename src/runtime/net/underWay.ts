import {md5} from '@/platform/digests';
import {createDevicePersistedStore} from '@/runtime/storage';
import {getSellerData} from '@/runtime/stores';

interface Sent<Known> {
  /** By which its record will tell it: what that held before, or null where it couldn't be read. */
  known: Known;
  /** In milliseconds since 1970. */
  at: number;
}

const DAY = 24 * 60 * 60 * 1000;

/** By then its record has told the seller, too. */
const isOpen = (sent?: Sent<unknown>) => !!sent && Date.now() - sent.at < DAY;

/** Of the device: who has to log in again, for whatever reason, still has the money on its way. */
export const changesUnderWay = createDevicePersistedStore<Partial<Record<string, Sent<unknown>>>>({
  storageKey: 'CHANGES_UNDER_WAY',
  initialState: {},
});

/**
 * What the seller sends and must not send twice, until it is known what became of it. It stays theirs when
 * the answer comes after their logout.
 */
export function underWay<Known>(id: string) {
  const key = md5(JSON.stringify([getSellerData()?.seller_id, id]));
  const put = (sent?: Sent<Known>) => {
    const others = Object.entries(changesUnderWay.getState()).filter(
      ([other, entry]) => other !== key && isOpen(entry),
    );
    changesUnderWay.setState({...Object.fromEntries(others), ...(sent && {[key]: sent})}, true);
  };
  return {
    get() {
      const sent = changesUnderWay.getState()[key] as Sent<Known> | undefined;
      return isOpen(sent) ? sent : undefined;
    },
    keep: (known: Known) => put({known, at: Date.now()}),
    /** An `earlier` one may still be on its way. */
    settle: (earlier?: Sent<Known>) => put(earlier),
  };
}

type Ask = (question: string) => Promise<boolean>;

let ask: Ask = async () => false;

/** The overlays, which lie above, ask the seller. */
export const onRepeat = (handler: Ask): void => {
  ask = handler;
};

export const maySendAgain = (question: string): Promise<boolean> => ask(question);
