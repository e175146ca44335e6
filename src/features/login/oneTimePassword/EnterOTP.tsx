import {Title} from '@/ui/inputs';
import {Text} from '@/ui/text';
import {OTPInput} from './OTPInput';
import {targets, tracker} from './targets';
import {useOneTimePassword} from './useOneTimePassword';

export function EnterOTP() {
  const [progress, {submit, requestNewCode}] = useOneTimePassword();
  return (
    <>
      <Title>Enter OTP</Title>
      <Text style={{marginTop: 12}}>
        Please enter the OTP sent to your registered mobile number or email address.
      </Text>
      <OTPInput
        otpLength={6}
        {...progress}
        onSubmit={submit}
        onResend={requestNewCode}
        onAutoFill={() => tracker.target(targets.AUTOFILL).success()}
      />
    </>
  );
}
