import {ModalWrapper} from '@/ui/overlays';
import {HelpContent} from './HelpContent';

interface ModalWithHelpContentProps {
  isVisible: boolean;
  onClose: () => void;
  /** The help category. */
  id: string;
  title?: string;
}

/** What there is to know about a part of the app, over the whole screen. */
export function ModalWithHelpContent({
  isVisible,
  onClose,
  id,
  title = 'Help',
}: ModalWithHelpContentProps) {
  return (
    <ModalWrapper visible={isVisible} headerTitle={title} onDismiss={onClose}>
      <HelpContent id={id} />
    </ModalWrapper>
  );
}
