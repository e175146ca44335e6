import {showAlert} from './showAlert';

/** Tells the seller something that must be seen. Resolves once it is read. */
export const alert = (title: string, message?: string): Promise<void> =>
  new Promise(resolve =>
    showAlert({title, message, buttons: [{title: 'OK', onPress: resolve}], onDismiss: resolve}),
  );

interface ConfirmRequest {
  title: string;
  message?: string;
  /** The button that goes ahead. */
  confirm?: string;
  cancel?: string;
}

/** Asks before something that can't be taken back. True only for the button that goes ahead. */
export const confirm = ({
  title,
  message,
  confirm: yes = 'OK',
  cancel: no = 'Cancel',
}: ConfirmRequest): Promise<boolean> =>
  new Promise(resolve =>
    showAlert({
      title,
      message,
      buttons: [
        {title: no, onPress: () => resolve(false)},
        {title: yes, onPress: () => resolve(true)},
      ],
      onDismiss: () => resolve(false),
    }),
  );
