import {useEffect, useEffectEvent, useRef} from 'react';
import {Keyboard} from 'react-native';
import {onSms} from '@/platform/smsReader';
import {msgParser} from './msgParser';

interface Options {
  otpLength: number;
  /** Called once for each new code. */
  onCode: (code: string) => void;
}

/** Reads one-time passwords out of the messages that the phone receives for the app. */
export function useOTP({otpLength, onCode}: Options) {
  const lastCode = useRef('');
  const read = useEffectEvent((message: string) => {
    const code = msgParser(message, otpLength);
    if (!code || code === lastCode.current) return;
    lastCode.current = code;
    Keyboard.dismiss();
    onCode(code);
  });
  useEffect(() => onSms(message => read(message)), []);
}
