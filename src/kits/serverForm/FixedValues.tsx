import {Text} from '@/ui/text';
import {type FieldInputProps} from './FieldInput';
import {textOf} from './schema';

/** What nobody can change here: each value on a line, in words that a seller knows. */
export const FixedValues = ({field: {allowed_values}, values}: FieldInputProps) =>
  values?.map((item, position) => (
    <Text key={position}>
      {[allowed_values?.[textOf(item)] ?? textOf(item), item.qualifier].filter(Boolean).join(' ')}
    </Text>
  ));
