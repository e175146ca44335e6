import {Button} from '@/ui/buttons';
import {EmailInput, Title} from '@/ui/inputs';
import {StepFooter, TextButton} from '../shared/StepFooter';
import {TermsLine} from './TermsLine';
import {useAccountName} from './useAccountName';

export function EnterAccountName() {
  const [{accountName, fieldError, isChecking}, {setAccountName, submit, gotoSignUp}] =
    useAccountName();
  return (
    <>
      <Title>Log In</Title>
      <EmailInput
        label="Username or 10 digit phone number or email"
        placeholder="Enter your username or phone number or email"
        accessibilityLabel="email-input"
        autoComplete="username"
        autoFocus
        value={accountName}
        error={fieldError}
        onChangeText={setAccountName}
        onSubmitEditing={submit}
      />
      <TermsLine />
      <StepFooter>
        <TextButton accessibilityLabel="register new acccount" onPress={gotoSignUp}>
          Register for New Account
        </TextButton>
        <Button accessibilityLabel="check username" loading={isChecking} onPress={submit}>
          NEXT
        </Button>
      </StepFooter>
    </>
  );
}
