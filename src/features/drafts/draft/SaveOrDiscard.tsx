import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Container, SideBySide} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';

interface SaveOrDiscardProps {
  onAnswer: (wish: 'save' | 'discard') => void;
}

/** Asks, on the way out, what becomes of the changes. */
export const SaveOrDiscard = ({onAnswer}: SaveOrDiscardProps) => (
  <Container style={styles.content}>
    <TitleText>Do you want to save or discard changes?</TitleText>
    <SideBySide room={140} align="center" spacing={8}>
      <Button variant="outline" onPress={() => onAnswer('discard')}>
        DISCARD
      </Button>
      <Button onPress={() => onAnswer('save')}>SAVE AND EXIT</Button>
    </SideBySide>
  </Container>
);

const styles = StyleSheet.create({content: {gap: 24, paddingBottom: 16}});
