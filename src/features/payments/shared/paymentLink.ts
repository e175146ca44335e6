import {useRoute} from '@react-navigation/native';
import {parseDeeplink} from '@/runtime/links';

/** What a server's link tells of the payment that it belongs to. */
export interface PaymentLink {
  link: string;
  query: Record<string, string>;
  /** "last", "next" or "outstanding". */
  context: string;
  /** "prepaid" or "postpaid". */
  settlementType: string;
}

export function readPaymentLink(link: string): PaymentLink {
  const {query} = parseDeeplink(link);
  const {context = '', settlement_type: settlementType = ''} = query;
  return {link, query, context: context || 'last', settlementType};
}

/** The payment that a screen shows. One that a link from outside has opened is named by that link. */
export function usePaymentLink(): PaymentLink {
  const {params, path = ''} = useRoute();
  const {actionLink} = (params ?? {}) as {actionLink?: string};
  return readPaymentLink(actionLink || path);
}
