/** One call to a vendor's port: the name of the function and what it was given. */
export type RecordedCall<Port> = {
  [Name in keyof Port]: Port[Name] extends (...args: infer Args) => unknown
    ? {name: Name; args: Args}
    : never;
}[keyof Port];

/** A page may stay open for days. */
const KEPT = 500;

/**
 * Stands in for a vendor where it has no part, as in a browser: calls are kept in `calls`, where
 * tests read them. `answers` says what the functions return.
 */
export function recordCalls<Port extends object>(calls: RecordedCall<Port>[], answers: Port): Port {
  const record =
    (name: string, answer: (...args: unknown[]) => unknown) =>
    (...args: unknown[]) => {
      calls.push({name, args} as RecordedCall<Port>);
      if (calls.length > KEPT) calls.shift();
      return answer(...args);
    };
  return Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [name, record(name, answer)]),
  ) as Port;
}
