import {StyleSheet} from 'react-native';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';

interface EmailSentMsgProps {
  passwordNotSet?: boolean;
  email?: string | null;
  phoneNo?: string | null;
}

const Quoted = ({children}: {children?: string | null}) => (
  <Text fontWeight="bold">{`"${children ?? ''}"`}</Text>
);

/** Tells where the link to set a password went. */
export function EmailSentMsg({passwordNotSet = false, email, phoneNo}: EmailSentMsgProps) {
  const [{style}] = useTheme(styles);
  return (
    <Column style={style.box} aria-live="polite">
      {passwordNotSet && (
        <Text fontWeight="bold">You have not set password to your account yet.</Text>
      )}
      <Text>
        A link to set your password has been sent to email <Quoted>{email}</Quoted> with the subject{' '}
        <Quoted>Create a new Orvanta Seller Account</Quoted>
        {phoneNo ? (
          <Text>
            {' '}
            and to phone number <Quoted>{phoneNo}</Quoted>
          </Text>
        ) : null}
      </Text>
      <Text>
        Click on the link and follow the instructions. Hurry up, password setting link is valid only
        for 24 hours!
      </Text>
    </Column>
  );
}

const styles = ({core}: Theme) =>
  StyleSheet.create({
    box: {gap: 12, marginTop: 24, padding: 12, borderRadius: 4, backgroundColor: core.success},
  });
