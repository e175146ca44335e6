import {StyleSheet} from 'react-native';
import {Column, Container} from '@/ui/layout';
import {Text} from '@/ui/text';
import {DrawerHeader} from '../../pickupOtc/DrawerHeader';

const instructions = [
  {
    heading: 'Returns instructions',
    text: 'Kindly ensure to check the return shipment count on ‘Reaching you today’ tab and verify the physical shipment count with the actual delivered shipment on the Drovan’s device.',
  },
  {
    heading: 'Pickup:',
    text: 'Kindly ensure to handover all the orders that are marked ‘Ready to Dispatch’ to the logistics partner to avoid any impact on your performance metrics.',
  },
];

export const InstructionsCard = ({onClose}: {onClose: () => void}) => (
  <Container scrollable style={styles.card}>
    <DrawerHeader title="Pickup & Returns instructions" onClose={onClose} />
    {instructions.map(({heading, text}) => (
      <Column key={heading} spacing={4} style={styles.instruction}>
        <Text fontWeight="600">{heading}</Text>
        <Text>{text}</Text>
      </Column>
    ))}
  </Container>
);

const styles = StyleSheet.create({
  card: {gap: 4, paddingTop: 0, paddingHorizontal: 16, paddingBottom: 16},
  instruction: {marginBottom: 12},
});
