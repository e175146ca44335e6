import {NativeModule, requireOptionalNativeModule} from 'expo';

declare class SmsReader extends NativeModule<{message(event: {text: string}): void}> {}

/** Only Android has it: an iPhone offers the code above its keyboard. */
const smsReader = requireOptionalNativeModule<SmsReader>('SmsReader');

/** The texts of the messages that are signed for this app, until the returned function is called. */
export function onSms(listener: (text: string) => void): () => void {
  const subscription = smsReader?.addListener('message', ({text}) => listener(text));
  return () => subscription?.remove();
}
