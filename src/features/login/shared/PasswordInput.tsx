import {useState} from 'react';
import {createPressableIcon} from '@/ui/icons';
import {LabelledInput, type LabelledInputProps} from '@/ui/inputs';

// Both are drawings of the Material Design icons (Apache License 2.0).
const OpenEye = createPressableIcon('OpenEye', 'toggle password visibility', {
  path: 'M12 4.5C7 4.5 2.73 7.61 1 12c1.73 4.39 6 7.5 11 7.5s9.27-3.11 11-7.5c-1.73-4.39-6-7.5-11-7.5zM12 17a5 5 0 1 1 0-10 5 5 0 0 1 0 10zm0-8a3 3 0 1 0 0 6 3 3 0 0 0 0-6z',
  fill: ({theme}) => theme.svgIcon.content.medium,
});

const StruckEye = createPressableIcon('StruckEye', 'toggle password visibility', {
  path: 'M12 7a5 5 0 0 1 4.64 6.83l2.92 2.92A11.8 11.8 0 0 0 22.99 12C21.26 7.61 16.99 4.5 11.99 4.5c-1.4 0-2.74.25-3.98.7l2.16 2.16C10.74 7.13 11.35 7 12 7zM2 4.27l2.74 2.74A11.8 11.8 0 0 0 1 12c1.73 4.39 6 7.5 11 7.5 1.55 0 3.03-.3 4.38-.84L19.73 22 21 20.73 3.27 3zM7.53 9.8l1.55 1.55A3 3 0 0 0 12 15c.22 0 .44-.03.65-.08l1.55 1.55A5 5 0 0 1 7.53 9.8zm4.31-.78l3.15 3.15.02-.16a3 3 0 0 0-3-3z',
  fill: ({theme}) => theme.svgIcon.content.medium,
});

interface VisibilityBtnProps {
  /** True while the password can be read. */
  state: boolean;
  onPress: () => void;
}

const VisibilityBtn = ({state, onPress}: VisibilityBtnProps) => {
  const Eye = state ? OpenEye : StruckEye;
  return <Eye role="switch" aria-checked={state} onPress={onPress} />;
};

interface PasswordInputProps extends LabelledInputProps {
  onToggleVisibility: (isVisible: boolean) => void;
}

/** A password, hidden until the seller asks to read it. */
export function PasswordInput({onToggleVisibility, ...rest}: PasswordInputProps) {
  const [isVisible, setVisible] = useState(false);
  const toggleVisibility = () => {
    onToggleVisibility(!isVisible);
    setVisible(!isVisible);
  };
  return (
    <LabelledInput
      secureTextEntry={!isVisible}
      RightIcon={<VisibilityBtn state={isVisible} onPress={toggleVisibility} />}
      {...rest}
    />
  );
}
