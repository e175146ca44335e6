import {parseJson} from '@/runtime/util';

const NUMBER = /^-?\d+(\.\d+)?$/;

/** Remote values arrive as texts: this is what each was meant to be. */
export function parseStringToMostAppropriateType(text: string): unknown {
  if (text === 'true' || text === 'false') return text === 'true';
  if (NUMBER.test(text)) return Number(text);
  const value = parseJson(text, text);
  const isMeant = typeof value === 'string' || (typeof value === 'object' && value !== null);
  return isMeant ? value : text;
}
