import {Title} from '@/ui/inputs';
import {Text} from '@/ui/text';
import {OTPInput} from './OTPInput';
import page, {targets} from './targets';
import {useData} from './useData';

export function EnterOTP() {
  const [{loading}, {submit, requestNewCode}] = useData();
  return (
    <>
      <Title>Enter OTP</Title>
      <Text style={{marginTop: 12}}>
        Please enter the OTP sent to your registered mobile number or email address.
      </Text>
      <OTPInput
        otpLength={6}
        loading={loading}
        onSubmit={submit}
        onResend={requestNewCode}
        onAutoFill={() => page.target(targets.AUTOFILL).success()}
      />
    </>
  );
}
