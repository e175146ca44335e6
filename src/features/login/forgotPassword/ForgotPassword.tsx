import {Button} from '@/ui/buttons';
import {EmailInput, Title} from '@/ui/inputs';
import {EmailSentMsg} from '../shared/EmailSentMsg';
import {MailSentFooter} from '../shared/MailSentFooter';
import {StepFooter} from '../shared/StepFooter';
import {useForgotPassword} from './useForgotPassword';

export function ForgotPassword() {
  const [{email, fieldError, isSending, sentLink}, actions] = useForgotPassword();
  return (
    <>
      <Title>Forgot Password</Title>
      <EmailInput
        label="Email"
        accessibilityLabel="email input"
        autoComplete="email"
        inputMode="email"
        autoFocus
        value={email}
        error={fieldError}
        onChangeText={actions.setEmail}
        onSubmitEditing={actions.submit}
      />
      {sentLink ? (
        <>
          <EmailSentMsg email={sentLink.email_id || email} phoneNo={sentLink.contact_no} />
          <MailSentFooter gotoLogin={actions.gotoEnterAccountName} />
        </>
      ) : (
        <StepFooter justify="flex-end">
          <Button loading={isSending} onPress={actions.submit}>
            SEND LINK
          </Button>
        </StepFooter>
      )}
    </>
  );
}
