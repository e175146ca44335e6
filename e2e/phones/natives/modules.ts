/** Modules of the phone's side by their names. `null` is none. */
export type Modules = Partial<Record<string, Record<string, unknown> | null>>;

/** React Native asks for all of them at once, other libraries for each by its name. */
export const constants = (values: object) => ({...values, getConstants: () => values});

/** For modules that tell their result by a callback, which hears of an error first. */
export const tells =
  (work: (...values: never[]) => unknown) =>
  (...values: unknown[]) => {
    const tell = values.pop() as (error: string | null, result?: unknown) => void;
    void (async () => work(...(values as never[])))().then(
      result => tell(null, result),
      error => tell(error.message),
    );
  };

export const doNothing = () => undefined;

/** `known`, and for all else that is asked of it what `otherwise` makes of its name. */
export const filledUp = <Known extends object>(
  known: Known,
  otherwise: (name: string) => unknown = () => doNothing,
): Known =>
  new Proxy(known, {
    get: (_known, name) =>
      // It is no promise.
      name in known || typeof name === 'symbol' || name === 'then'
        ? Reflect.get(known, name)
        : otherwise(name),
  });
