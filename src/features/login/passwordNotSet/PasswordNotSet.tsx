import {Title} from '@/ui/inputs';
import {EmailSentMsg} from '../shared/EmailSentMsg';
import {MailSentFooter} from '../shared/MailSentFooter';
import {usePasswordNotSet} from './usePasswordNotSet';

export function PasswordNotSet() {
  const [details, {gotoEnterAccountName}] = usePasswordNotSet();
  return (
    <>
      <Title>Welcome</Title>
      <EmailSentMsg passwordNotSet email={details?.emailId} phoneNo={details?.contactNo} />
      <MailSentFooter gotoLogin={gotoEnterAccountName} />
    </>
  );
}
