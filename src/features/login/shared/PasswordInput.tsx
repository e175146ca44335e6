import {useBoolean} from '@/ui/forms';
import {LabelledInput, type LabelledInputProps} from '@/ui/inputs';
import {VisibilityBtn} from './VisibilityBtn';

interface PasswordInputProps extends LabelledInputProps {
  onToggleVisibility: (isVisible: boolean) => void;
}

/** A password, hidden until the seller asks to read it. */
export function PasswordInput({onToggleVisibility, ...rest}: PasswordInputProps) {
  const [isVisible, {toggle}] = useBoolean();
  const toggleVisibility = () => {
    onToggleVisibility(!isVisible);
    toggle();
  };
  return (
    <LabelledInput
      secureTextEntry={!isVisible}
      RightIcon={<VisibilityBtn state={isVisible} onPress={toggleVisibility} />}
      {...rest}
    />
  );
}
