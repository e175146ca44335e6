import {StyleSheet} from 'react-native';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const senders = {
  SELLER: {letter: 'S', name: 'You', colour: OvColors.Gray5},
  SUPPORT: {letter: 'A', name: 'Orvanta', colour: OvColors.Blue},
};

/** Who writes: the seller, or anybody at the marketplace. */
export function Sender({createdBy}: {createdBy?: string | null}) {
  const {letter, name, colour} = senders[createdBy === 'SELLER' ? 'SELLER' : 'SUPPORT'];
  return (
    <Row justify="flex-start" spacing={8}>
      <Row justify="center" aria-hidden style={[styles.avatar, {backgroundColor: colour}]}>
        <Text maxFontSizeMultiplier={1.5} style={styles.letter}>
          {letter}
        </Text>
      </Row>
      <Text style={styles.name}>{name}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  avatar: {width: 24, height: 24, borderRadius: 12},
  letter: {color: OvColors.White, fontSize: 14, lineHeight: 16, fontWeight: 'bold'},
  name: {fontSize: 12, lineHeight: 24, fontWeight: 'bold'},
});
