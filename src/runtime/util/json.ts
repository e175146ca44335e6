export type JsonRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value that a JSON text stands for, or the fallback for a text that is none. */
export function parseJson<Fallback>(text: string, fallback: Fallback): unknown | Fallback {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}

/** A record, or the JSON text of one, as links and stores keep it. */
export function readRecord(value: unknown): JsonRecord | undefined {
  const record = typeof value === 'string' ? parseJson(value, undefined) : value;
  return isRecord(record) ? record : undefined;
}

/** JSON text of any value. What the walk meets a second time reads "[Circular Reference]". */
export function safeStringify(value: unknown): string {
  const met = new WeakSet<object>();
  return JSON.stringify(value, (_key, part: unknown) => {
    if (typeof part !== 'object' || part === null) return part;
    if (met.has(part)) return '[Circular Reference]';
    met.add(part);
    return part;
  });
}
