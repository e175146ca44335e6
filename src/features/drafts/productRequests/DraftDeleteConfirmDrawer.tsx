import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Container, SideBySide} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';
import {RequestCard} from './RequestCard';
import {type ProductRequest} from './requests';

interface DraftDeleteConfirmDrawerProps {
  data: ProductRequest;
  onAnswer: (isSure?: true) => void;
}

export const DraftDeleteConfirmDrawer = ({data, onAnswer}: DraftDeleteConfirmDrawerProps) => (
  <Container style={styles.content}>
    <TitleText>Confirm delete request?</TitleText>
    <RequestCard data={data} />
    <SideBySide room={140} align="center" spacing={8}>
      <Button variant="outline" onPress={() => onAnswer()}>
        CANCEL
      </Button>
      <Button onPress={() => onAnswer(true)}>DELETE</Button>
    </SideBySide>
  </Container>
);

const styles = StyleSheet.create({content: {gap: 12, paddingBottom: 16}});
