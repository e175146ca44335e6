import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {CloseIcon} from '../icons/glyphs';
import {NavbarLayoutWrapper} from '../page/NavbarLayoutWrapper';
import {Page} from '../page/Page';
import {ModalBase} from './ModalBase';

interface ModalWrapperProps {
  visible: boolean;
  children?: ReactNode;
  showHeader?: boolean;
  headerTitle?: string;
  showSafeArea?: boolean;
  /** The cross or the back button was pressed. */
  onDismiss?: () => void;
}

/** A page over the whole screen, left by a cross. */
export function ModalWrapper({
  visible,
  children,
  showHeader = true,
  headerTitle = 'Modal',
  showSafeArea = true,
  onDismiss,
}: ModalWrapperProps) {
  return (
    <ModalBase visible={visible} place="fill" onRequestClose={onDismiss}>
      {/* A native modal is a window apart: it measures its own insets. */}
      <SafeAreaProvider>
        <Page showSafeArea={showSafeArea} enableKeyboardAvoidView={false}>
          {showHeader && (
            <NavbarLayoutWrapper title={headerTitle} BackIcon={CloseIcon} onBackPress={onDismiss} />
          )}
          <Page.Body style={styles.body}>{children}</Page.Body>
        </Page>
      </SafeAreaProvider>
    </ModalBase>
  );
}

const styles = StyleSheet.create({body: {backgroundColor: 'transparent'}});
