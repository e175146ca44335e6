/*
 * Fills `StateMessage` with a fixed picture, the caller's words and, if an action is given, a text
 * button.
 */
import type {ReactNode} from 'react';
import {Button} from '../buttons/Button';
import {RemoteImages} from '../format/RemoteImages';
import {StateMessage} from './StateMessage';

interface EmptyHolderProps {
  message: ReactNode;
  /**
   * Left out, there is no button. `??` replaces only a missing title, so an empty one stays empty.
   */
  action?: {title?: string; onPress: () => void};
}

/** Stands where a search has found nothing, and offers another. */
export const EmptyHolder = ({message, action}: EmptyHolderProps) => (
  <StateMessage picture={{uri: RemoteImages.EMPTY_CONTENT}} title={message}>
    {action ? (
      <Button variant="text" onPress={action.onPress}>
        {action.title ?? 'Search Again...'}
      </Button>
    ) : null}
  </StateMessage>
);
