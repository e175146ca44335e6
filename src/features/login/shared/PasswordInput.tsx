import {View} from 'react-native';
import {useBoolean} from '@/ui/forms';
import {ErrorText, Input, type InputProps, Label} from '@/ui/inputs';
import {VisibilityBtn} from './VisibilityBtn';

interface PasswordInputProps extends InputProps {
  label: string;
  error?: string;
  onToggleVisibility: (isVisible: boolean) => void;
}

/** A password, hidden until the seller asks to read it. */
export function PasswordInput({label, error, onToggleVisibility, ...rest}: PasswordInputProps) {
  const [isVisible, {toggle}] = useBoolean();
  const toggleVisibility = () => {
    onToggleVisibility(!isVisible);
    toggle();
  };
  return (
    <View style={{marginTop: 24}}>
      <Label>{label}</Label>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        secureTextEntry={!isVisible}
        RightIcon={<VisibilityBtn state={isVisible} onPress={toggleVisibility} />}
        {...rest}
      />
      <ErrorText error={error} />
    </View>
  );
}
