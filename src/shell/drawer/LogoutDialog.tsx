import {StyleSheet} from 'react-native';
import {serverWords, useAction} from '@/runtime/net';
import {useUserService} from '@/runtime/session';
import {useHasUnsavedWork} from '@/runtime/stores';
import {Dialog, snackbar} from '@/ui/overlays';
import {Text} from '@/ui/text';

interface LogoutDialogProps {
  visible: boolean;
  onClose: () => void;
}

/** It stays until the server has answered, which may take a while on a slow network. */
export function LogoutDialog({visible, onClose}: LogoutDialogProps) {
  const [, {logout}] = useUserService();
  const hasUnsavedWork = useHasUnsavedWork();
  const {busy, run: leave} = useAction(async () => {
    const error = await logout();
    onClose();
    if (error)
      snackbar.show({text: serverWords(error, 'Unable to log out. Please try again.'), error});
  });
  const stay = () => {
    if (!busy) onClose();
  };

  return (
    <Dialog visible={visible} onDismiss={stay} style={styles.dialog}>
      <Dialog.Title>Are you sure you want to logout?</Dialog.Title>
      {hasUnsavedWork && (
        <Text style={styles.loss}>What you have written and not sent yet will be lost.</Text>
      )}
      <Dialog.Buttons
        buttons={[
          {title: 'Cancel', onPress: stay},
          {title: 'Logout', busy, onPress: leave},
        ]}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({dialog: {width: 300}, loss: {marginTop: 12}});
