import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type FieldProblem} from '@/ui/forms';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface ErrorBoxProps {
  title: string;
  errors?: FieldProblem[] | null;
  style?: StyleProp<ViewStyle>;
}

/** What the server has against something; nothing while there are no errors. */
export const ErrorBox = ({title, errors, style}: ErrorBoxProps) =>
  errors?.length ? (
    <View role="alert" style={[styles.box, style]}>
      <Text fontWeight="bold" color={OvColors.Black}>
        {title}
      </Text>
      {errors.map(({message}) => (
        <Text key={message} color={OvColors.Black}>
          {message}
        </Text>
      ))}
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.Coral,
    backgroundColor: OvColors.CoralLight,
  },
});
