import {StyleSheet} from 'react-native';
import {CardHeader, OrderCardLayout, ThinDivider} from '@/ui/display';
import {Container} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Refusal} from './useEditForm';

/** Says on top of the form that it was not taken, and why. */
export const ErrorCard = ({refusal: {errors}}: {refusal: Refusal}) => (
  <OrderCardLayout role="alert" style={styles.card}>
    <CardHeader>
      <Text fontWeight="700">Errors present in the form</Text>
    </CardHeader>
    {!!errors?.length && (
      <>
        <ThinDivider />
        <Container style={styles.messages}>
          {errors.map(({message}, index) => (
            <Text key={index}>{message}</Text>
          ))}
        </Container>
      </>
    )}
  </OrderCardLayout>
);

const styles = StyleSheet.create({
  card: {backgroundColor: OvColors.CoralLight, borderColor: OvColors.CoralLight},
  messages: {gap: 4, backgroundColor: 'transparent'},
});
