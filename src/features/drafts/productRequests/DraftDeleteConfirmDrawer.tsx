import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Container, Row} from '@/ui/layout';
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
    <Row spacing={8}>
      <Button variant="outline" style={styles.button} onPress={() => onAnswer()}>
        CANCEL
      </Button>
      <Button style={styles.button} onPress={() => onAnswer(true)}>
        DELETE
      </Button>
    </Row>
  </Container>
);

const styles = StyleSheet.create({content: {gap: 12, paddingBottom: 16}, button: {flex: 1}});
