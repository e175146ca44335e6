import {StyleSheet} from 'react-native';
import {CardHeader, OrderCardLayout, ThinDivider} from '@/ui/display';
import {Container, Revealed} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ServerForm} from './useServerForm';

/** Says on top of a form that it was not taken, and why, until that is mended. */
export const FormFaults = ({form: {faults}}: {form: Pick<ServerForm, 'faults'>}) =>
  faults && (
    <Revealed on={faults.length > 0 ? faults : undefined}>
      <OrderCardLayout role="alert" style={styles.card}>
        <CardHeader>
          <Text fontWeight="700">Errors present in the form</Text>
        </CardHeader>
        {faults.length > 0 && (
          <>
            <ThinDivider />
            <Container style={styles.texts}>
              {faults.map(text => (
                <Text key={text}>{text}</Text>
              ))}
            </Container>
          </>
        )}
      </OrderCardLayout>
    </Revealed>
  );

const styles = StyleSheet.create({
  card: {backgroundColor: OvColors.CoralLight, borderColor: OvColors.CoralLight},
  texts: {gap: 4, backgroundColor: 'transparent'},
});
