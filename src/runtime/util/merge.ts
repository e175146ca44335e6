import {isRecord, type JsonRecord} from './json';

/** Records merged field by field at every depth; any other value replaces what was in its place. */
export function mergeDeep(base: unknown, over: unknown): unknown {
  if (!isRecord(base) || !isRecord(over)) return over;
  const merged: JsonRecord = {...base};
  for (const [key, value] of Object.entries(over)) {
    // A key of this name would set the record's prototype instead of a field.
    if (key !== '__proto__') merged[key] = mergeDeep(base[key], value);
  }
  return merged;
}
