import {openURL} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {StepFooter} from './StepFooter';

const gmailLogo = {uri: RemoteImages.GMAIL_LOGO};

/** What a seller does next once a link is in the mail. */
export function MailSentFooter({gotoLogin}: {gotoLogin: () => void}) {
  const openGmail = () => {
    gotoLogin();
    openURL('https://mail.google.com');
  };
  return (
    <StepFooter>
      <Button onPress={gotoLogin}>GO TO LOGIN</Button>
      <Button
        variant="outline"
        LeftIcon={<ImageIcon source={gmailLogo} style={{marginRight: 8}} />}
        onPress={openGmail}>
        OPEN GMAIL
      </Button>
    </StepFooter>
  );
}
