import {Button} from '@/ui/buttons';
import {SideBySide} from '@/ui/layout';
import {DrawerContent} from '@/ui/overlays';

interface SaveOrDiscardProps {
  onAnswer: (wish: 'save' | 'discard') => void;
}

/** Asks, on the way out, what becomes of the changes. */
export const SaveOrDiscard = ({onAnswer}: SaveOrDiscardProps) => (
  <DrawerContent title="Do you want to save or discard changes?">
    <SideBySide room={140} align="center" spacing={8}>
      <Button variant="outline" onPress={() => onAnswer('discard')}>
        DISCARD
      </Button>
      <Button onPress={() => onAnswer('save')}>SAVE AND EXIT</Button>
    </SideBySide>
  </DrawerContent>
);
