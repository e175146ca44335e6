import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useInFront} from '@/runtime/renewal';
import {formatDay} from '@/ui/format';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface OptedOutNoteProps {
  optedOutTime: number | null;
  isReOptinEligible: boolean | null;
}

const DAY = 86_400_000;

/** When the seller left an offer, and whether there is a way back into it. */
export function OptedOutNote({optedOutTime, isReOptinEligible}: OptedOutNoteProps) {
  const on = optedOutTime === null ? '' : ` on ${formatDay(optedOutTime)}`;
  const [now, setNow] = useState(Date.now);
  useInFront(() => setNow(Date.now()));
  const mustWait = now - (optedOutTime ?? 0) <= DAY;
  const wait = mustWait ? ' after 24 hours of opting out' : '';
  return (
    <Text style={styles.note}>
      {`You have opted out of this offer${on}. ` +
        (isReOptinEligible
          ? `You can re-optin to this offer${wait}`
          : 'You cannot optin to this offer again.')}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: {marginVertical: 4, padding: 12, borderRadius: 8, backgroundColor: OvColors.GrayLight},
});
