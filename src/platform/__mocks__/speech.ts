import {type SpeechListener} from '../speech';

/** The phone that a test speaks to: `phone.listener?.onText('saree')`. */
export const phone: {canListen: boolean; listener?: SpeechListener} = {canListen: true};

export const canRecogniseSpeech = () => phone.canListen;

export function recogniseSpeech(listener: SpeechListener) {
  phone.listener = listener;
  return () => {
    phone.listener = undefined;
  };
}

export const stopListening = () => phone.listener?.onEnd('heard');
