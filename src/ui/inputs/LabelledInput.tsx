import {View} from 'react-native';
import {FieldContext} from './FieldContext';
import {ErrorText, Label} from './formTexts';
import {Input, type InputProps} from './Input';

export interface LabelledInputProps extends InputProps {
  label?: string;
  error?: string;
}

/** For what has to be right to the letter: the phone corrects nothing. */
export const LabelledInput = ({label, error, ...rest}: LabelledInputProps) => (
  <View style={{marginTop: 24}}>
    {label ? <Label>{label}</Label> : null}
    <FieldContext value={{label, error}}>
      <Input autoCapitalize="none" autoCorrect={false} {...rest} />
    </FieldContext>
    <ErrorText error={error} />
  </View>
);
