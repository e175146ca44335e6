import isEqual from 'fast-deep-equal';
import {useState} from 'react';

type ByName<Value> = Partial<Record<string, Value | null>>;

/** What a seller has written over a record, value by value. */
export interface Changes<Value> {
  answers: Partial<Record<string, Value>>;
  /** What is no newer than each: what the record held there, and what was sent from here. */
  over: Partial<Record<string, (Value | null)[]>>;
}

/**
 * What a seller writes over a record, which is missing while it loads. What an earlier visit has `kept` comes
 * back, and gives way only where somebody else has changed the record since: what the seller never saw is newer.
 *
 *     const {changes, isChanged, markSent, reset} = useChanges(note.data, useKept<Changes<string>>(name));
 *     const {send} = useUnsaved({name, work: isChanged ? changes : undefined});
 *     const since = useKeptSince(name, note.data ? isChanged : undefined);
 *     <TitledPage unsent={{since, giveUp: reset}}>
 */
export function useChanges<Value>(
  record: ByName<Value> | null | undefined,
  kept?: Changes<Value>,
  isSame: (one: Value | null, other: Value | null, name: string) => boolean = isEqual,
) {
  const nothing: Changes<Value> = {answers: {}, over: {}};
  const [begun, setChanges] = useState<Changes<Value>>();
  const [sent, setSent] = useState<ByName<Value>[]>([]);

  const heldIn = (name: string) => record?.[name] ?? null;
  const comesBack = ([name]: [string, unknown]) =>
    kept?.over[name]?.some(known => isSame(known, heldIn(name), name));
  // Another version of the app may have kept something else.
  const answers = Object.fromEntries(Object.entries(kept?.answers ?? {}).filter(comesBack));
  const changes = begun ?? (record && kept ? {answers, over: kept.over} : nothing);
  if (record && !begun) setChanges(changes);

  return {
    /** For `useUnsaved`. */
    changes,
    isChanged:
      !!record &&
      Object.entries(changes.answers).some(
        ([name, answer]) => answer !== undefined && !isSame(answer, heldIn(name), name),
      ),
    /** Without a value the record's own counts again. */
    change(name: string, value?: Value) {
      const sentBefore = sent.filter(values => name in values).map(values => values[name] ?? null);
      setChanges(({answers, over} = nothing) => ({
        answers: {...answers, [name]: value},
        over: {...over, [name]: [heldIn(name), ...sentBefore]},
      }));
    },
    /** As they go out: whatever the server answers, it may have them from now on. */
    markSent: () => setSent(before => [...before, changes.answers]),
    reset: () => setChanges(nothing),
  };
}
