import {View} from 'react-native';
import {ErrorText, Label} from './formTexts';
import {Input, type InputProps} from './Input';

interface EmailInputProps extends InputProps {
  label?: string;
  error?: string;
}

export const EmailInput = ({label, error, ...rest}: EmailInputProps) => (
  <View style={{marginTop: 24}}>
    {label ? <Label>{label}</Label> : null}
    <Input
      autoCapitalize="none"
      autoCorrect={false}
      clearable
      accessibilityLabel={label}
      {...rest}
    />
    <ErrorText error={error} />
  </View>
);
