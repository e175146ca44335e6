type SmsListener = (text: string) => void;

// A browser reads no messages. Journeys play one: dispatchEvent(new CustomEvent('sms', {detail: text})).
export function onSms(listener: SmsListener): () => void {
  const play = ({detail}: Event & {detail?: string}) => listener(detail ?? '');
  window.addEventListener('sms', play);
  return () => window.removeEventListener('sms', play);
}
