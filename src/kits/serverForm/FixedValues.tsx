import {Text} from '@/ui/text';
import {type FieldInputProps} from './FieldInput';
import {yesOrNo} from './OptionsInput';
import {textOf} from './schema';

/** What nobody can change here: each value on a line, in words that a seller knows. */
export const FixedValues = ({field: {type, allowed_values}, values}: FieldInputProps) => {
  const labels = type === 'TOGGLE' ? yesOrNo : allowed_values;
  return values?.map((item, position) => (
    <Text key={position}>
      {[labels?.[textOf(item)] ?? textOf(item), item.qualifier].filter(Boolean).join(' ')}
    </Text>
  ));
};
