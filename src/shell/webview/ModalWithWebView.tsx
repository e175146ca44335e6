import {ModalWrapper} from '@/ui/overlays';
import {BaseWebView, type BaseWebViewProps} from './BaseWebView';

interface ModalWithWebViewProps extends BaseWebViewProps {
  visible: boolean;
  headerTitle?: string;
  onDismiss: () => void;
}

/** A web page or inline HTML over the whole screen, such as a help text. */
export function ModalWithWebView({
  visible,
  headerTitle,
  onDismiss,
  ...page
}: ModalWithWebViewProps) {
  return (
    <ModalWrapper visible={visible} headerTitle={headerTitle} onDismiss={onDismiss}>
      <BaseWebView {...page} />
    </ModalWrapper>
  );
}
