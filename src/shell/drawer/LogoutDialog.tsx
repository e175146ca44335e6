import {StyleSheet} from 'react-native';
import {useUserService} from '@/runtime/session';
import {Dialog, snackbar} from '@/ui/overlays';

interface LogoutDialogProps {
  visible: boolean;
  onClose: () => void;
  /** The seller has decided; the server's answer is still to come. */
  onLogout?: () => void;
}

export function LogoutDialog({visible, onClose, onLogout}: LogoutDialogProps) {
  const [, {logout}] = useUserService();

  const leave = async () => {
    onClose();
    onLogout?.();
    if (await logout()) return;
    snackbar.show({text: 'Unable to log out. Please try again.', variant: 'negative'});
  };

  return (
    <Dialog visible={visible} onDismiss={onClose} style={styles.dialog}>
      <Dialog.Title>Are you sure you want to logout?</Dialog.Title>
      <Dialog.Buttons
        buttons={[
          {title: 'Cancel', onPress: onClose},
          {title: 'Logout', onPress: leave},
        ]}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({dialog: {width: 300}});
