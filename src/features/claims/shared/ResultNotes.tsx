import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {orvantaPalette as palette} from '@/ui/theme';

interface Line {
  auto_payout?: boolean | null;
  claim_eligible_reason?: string | null;
}

/** Whether a return is paid by itself, and why it can't be claimed for. */
export const ResultNotes = ({auto_payout, claim_eligible_reason}: Line) => (
  <>
    {auto_payout && (
      <Note
        Icon={CheckCircle}
        color={palette.GREEN_DARK}
        text="The claim is auto created for this return."
      />
    )}
    {claim_eligible_reason ? (
      <Note Icon={ErrorIcon} color={palette.RED_DARK} text={`${claim_eligible_reason}.`} />
    ) : null}
  </>
);

interface NoteProps {
  Icon: ComponentType<{size: number; color: string}>;
  color: string;
  text: string;
}

export const Note = ({Icon, color, text}: NoteProps) => (
  <Row justify="flex-start" spacing={8} style={styles.note}>
    <Icon size={18} color={color} />
    <Text color={color} style={styles.text}>
      {text}
    </Text>
  </Row>
);

const styles = StyleSheet.create({note: {marginTop: 8}, text: {flexShrink: 1}});
