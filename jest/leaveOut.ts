import {isRecord} from '@/runtime/util';

const largest = (numbers: number[]) => Math.max(0, ...numbers);

/** How many turns `leaveOut` needs to leave out each field once. */
export function turnsOf(value: unknown): number {
  if (Array.isArray(value)) return Math.ceil(largest(value.map(turnsOf)) / value.length) || 0;
  if (!isRecord(value)) return 0;
  const fields = Object.values(value);
  return fields.length + largest(fields.map(turnsOf));
}

/**
 * An answer with a field null, at each turn another one: first those of the record itself, then those
 * within all its fields at once. Of a list's rows each lacks a field of its own. `names` hears which.
 */
export function leaveOut(value: unknown, turn: number, names: string[]): unknown {
  if (Array.isArray(value)) {
    return value.map((item, index) => leaveOut(item, turn * value.length + index, names));
  }
  if (!isRecord(value)) return value;
  const fields = Object.entries(value);
  if (turn >= fields.length) {
    const within = (field: unknown) => leaveOut(field, turn - fields.length, names);
    return Object.fromEntries(fields.map(([name, field]) => [name, within(field)]));
  }
  const [name] = fields[turn];
  names.push(name);
  return {...value, [name]: null};
}
