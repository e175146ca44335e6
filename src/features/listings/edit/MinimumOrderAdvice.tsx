import {StyleSheet} from 'react-native';
import {type FieldInputProps, firstText} from '@/kits/serverForm';
import {rupees} from '@/ui/format';
import {Container} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** What a minimum order quantity is good for, or what the price must fall to first. */
export function MinimumOrderAdvice({field}: FieldInputProps) {
  const highestPrice = firstText(field.default_value);
  return (
    <Container style={styles.box}>
      {highestPrice ? (
        <Text>
          Reduce selling price to
          <Text fontWeight="700"> {rupees(highestPrice)} </Text>
          or below to set Minimum Order quantity to get higher sales.
        </Text>
      ) : (
        <Text>Reduce prices by setting MinOQ and realise 1.5x - 2x increased sales.</Text>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({box: {borderRadius: 8, backgroundColor: OvColors.YellowLight}});
