import {isRecord, type JsonRecord, parseJson} from '@/runtime/util';

interface PaymentMessage {
  /** The page knows of nothing that the seller could go on to. */
  isEmpty: boolean;
  /** The whole message, if it tells how the payment ended. */
  result?: JsonRecord;
}

/** What the payment page has posted; nothing for a text that is no JSON. */
export function readPaymentMessage(text: string): PaymentMessage | undefined {
  const message = parseJson(text, undefined);
  if (message === undefined) return undefined;
  const hasResult = isRecord(message) && Object.keys(message.data ?? {}).length > 0;
  return {isEmpty: !message, result: hasResult ? message : undefined};
}
