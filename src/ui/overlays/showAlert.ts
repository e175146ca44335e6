import {Alert} from 'react-native';

export interface AlertRequest {
  title: string;
  message?: string;
  buttons: readonly {title: string; onPress: () => void}[];
  /** The seller left it without a choice. */
  onDismiss: () => void;
}

export const showAlert = ({title, message, buttons, onDismiss}: AlertRequest) =>
  Alert.alert(
    title,
    message,
    buttons.map(button => ({text: button.title, onPress: button.onPress})),
    {cancelable: true, onDismiss},
  );
