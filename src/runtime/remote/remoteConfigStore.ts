import {isRecord, mergeDeep, type JsonRecord} from '@/runtime/util';

let config: unknown = {};

/** Adds values by their path: "a.b" names field `b` of the record in field `a`. */
export function addAllConfig(values: JsonRecord): void {
  for (const [path, value] of Object.entries(values)) {
    const nested = path.split('.').reduceRight<unknown>((inner, key) => ({[key]: inner}), value);
    config = mergeDeep(config, nested);
  }
}

/** The value at a path, or the fallback when there is none of the fallback's type. */
export function getConfig<Value>(path: string, fallback: Value): Value {
  const value = path
    .split('.')
    .reduce<unknown>((place, key) => (isRecord(place) ? place[key] : undefined), config);
  return typeof value === typeof fallback ? (value as Value) : fallback;
}

export const getConfigNameSpace = (namespace: string) => ({
  getValue: <Value>(key: string, fallback: Value): Value =>
    getConfig(`${namespace}.${key}`, fallback),
});
