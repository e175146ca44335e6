/*
 * Shows the request once more and asks whether to delete it. It deletes nothing itself; the caller
 * acts on the answer.
 */
import {Button} from '@/ui/buttons';
import {SideBySide} from '@/ui/layout';
import {DrawerContent} from '@/ui/overlays';
import {RequestCard} from './RequestCard';
import {type ProductRequest} from './requests';

interface DraftDeleteConfirmDrawerProps {
  data: ProductRequest;
  /**
   * Gets true only from DELETE; CANCEL calls it with nothing, so a missing answer must count as
   * no.
   */
  onAnswer: (isSure?: true) => void;
}

export const DraftDeleteConfirmDrawer = ({data, onAnswer}: DraftDeleteConfirmDrawerProps) => (
  <DrawerContent title="Confirm delete request?">
    <RequestCard data={data} />
    <SideBySide room={140} align="center" spacing={8}>
      <Button variant="outline" onPress={() => onAnswer()}>
        CANCEL
      </Button>
      <Button onPress={() => onAnswer(true)}>DELETE</Button>
    </SideBySide>
  </DrawerContent>
);
