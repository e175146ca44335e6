import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {ErrorText, Input} from '@/ui/inputs';
import {Row} from '@/ui/layout';
import {getFontFamily, Text} from '@/ui/text';
import {StepFooter, TextButton} from '../shared/StepFooter';
import {useCountdown} from './useCountdown';
import {useOTP} from './useOTP';
import {useOTPBoxes} from './useOTPBoxes';

interface OTPInputProps {
  otpLength: number;
  /** While a code is checked or a new one is asked for, no press is taken. */
  isChecking: boolean;
  isResending: boolean;
  onSubmit: (code: string) => void;
  onResend: () => void;
  /** A code was read from a message and submitted. */
  onAutoFill: () => void;
}

const SECONDS_TO_RESEND = 30;

export function OTPInput({
  otpLength,
  isChecking,
  isResending,
  onSubmit,
  onResend,
  onAutoFill,
}: OTPInputProps) {
  const loading = isChecking || isResending;
  const [{boxes, code}, {clear, fill}] = useOTPBoxes(otpLength);
  const [secondsLeft, restartCountdown] = useCountdown(SECONDS_TO_RESEND);
  const [isShort, setIsShort] = useState(false);
  const isComplete = code.length === otpLength;
  if (isShort && isComplete) setIsShort(false);

  const submit = () => {
    // The server takes a code once: a second press would lose the login that the first one won.
    if (loading) return;
    if (isComplete) onSubmit(code);
    else setIsShort(true);
  };

  useOTP({
    otpLength,
    onCode(received) {
      fill(received);
      if (isChecking) return;
      onSubmit(received);
      onAutoFill();
    },
  });

  const resend = () => {
    restartCountdown();
    onResend();
    // Last, as a new try puts the keyboard away: the first box is ready for the new code.
    clear();
  };

  return (
    <>
      <Text style={styles.label}>Enter OTP </Text>
      <Row spacing={12}>
        {boxes.map((box, index) => (
          <Input
            key={index}
            {...box}
            accessibilityLabel={`OTP digit ${index + 1} of ${otpLength}`}
            autoComplete="one-time-code"
            autoFocus={index === 0}
            inputMode="numeric"
            selectTextOnFocus
            onSubmitEditing={index === otpLength - 1 ? submit : undefined}
            containerStyle={styles.box}
            style={styles.digit}
          />
        ))}
      </Row>
      <ErrorText error={isShort ? 'Please Enter Your OTP' : ''} />
      <StepFooter>
        <Row>
          <TextButton disabled={secondsLeft > 0 || loading} onPress={resend}>
            Resend OTP?
          </TextButton>
          {secondsLeft > 0 && <Text> in 0:{String(secondsLeft).padStart(2, '0')} sec</Text>}
        </Row>
        <Button loading={loading} onPress={submit}>
          Submit
        </Button>
      </StepFooter>
    </>
  );
}

const styles = StyleSheet.create({
  label: {marginTop: 24, marginBottom: 4},
  box: {flex: 1, maxWidth: 69},
  digit: {paddingHorizontal: 0, textAlign: 'center', fontFamily: getFontFamily('bold')},
});
