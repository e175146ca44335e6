import {createUserPersistedStore} from '@/runtime/storage';

interface Sent {
  /** What its record held before; null where it couldn't be read. */
  before: unknown;
  /** In milliseconds since 1970. */
  at: number;
}

const MINUTE = 60 * 1000;

/** By then its record has told the seller, too. */
const LATEST = 24 * 60 * MINUTE;

/** Whoever presses again by then wants the same one. */
export const isRecent = ({at}: Sent): boolean => Date.now() - at < 10 * MINUTE;

/** What went out and must not go out twice, until it is known what became of it. */
const store = createUserPersistedStore<Partial<Record<string, Sent>>>({
  storageKey: 'CHANGES_UNDER_WAY',
  initialState: {},
});

export const underWay = {
  of(id: string): Sent | undefined {
    const sent = store.getState()[id];
    return sent && Date.now() - sent.at < LATEST ? sent : undefined;
  },
  keep: (id: string, before: unknown) => store.setState({[id]: {before, at: Date.now()}}),
  /** An `earlier` one may still be on its way. */
  settle(id: string, earlier?: Sent) {
    const {[id]: _, ...others} = store.getState();
    store.setState(earlier ? {...others, [id]: earlier} : others, true);
  },
};

type Ask = (question: string) => Promise<boolean>;

let ask: Ask = async () => false;

/** The overlays, which lie above, ask the seller. */
export const onRepeat = (handler: Ask): void => {
  ask = handler;
};

export const maySendAgain = (question: string): Promise<boolean> => ask(question);
