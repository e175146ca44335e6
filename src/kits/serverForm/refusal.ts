import {type RequestError} from '@/runtime/net';
import {isRecord} from '@/runtime/util';

const recordsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);

/** Each once: several fields can lack the same. */
const textsIn = (problems: unknown): string[] => [
  ...new Set(
    recordsIn(problems).flatMap(({message}) => (typeof message === 'string' ? message : [])),
  ),
];

/** What a server has against a form: as a whole, and against single fields. */
export const readRefusal = ({errors, attributes}: RequestError) => ({
  texts: textsIn(errors),
  fields: recordsIn(attributes).map(({key, errors}) => ({
    key: String(key),
    message: textsIn(errors).join('\n'),
  })),
});

/** Whether there is something to mend; a lost network, for one, is no fault of the form's. */
export function namesFaults(error: RequestError): boolean {
  const {texts, fields} = readRefusal(error);
  return texts.length + fields.length > 0;
}
