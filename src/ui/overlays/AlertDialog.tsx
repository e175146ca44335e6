import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Text} from '../text/Text';
import {Dialog} from './Dialog';
import {useHelperViewEvents} from './helperViewEvents';
import {OverlayTurns, useTurnsWithin} from './overlayTurn';
import type {AlertRequest} from './showAlert';

/** Draws alerts where the platform has none of its own: above what is open, one after the other. */
export function AlertDialog() {
  const [requests, setRequests] = useState<readonly AlertRequest[]>([]);
  useHelperViewEvents('showAlert', request => setRequests(waiting => [...waiting, request]));

  const turns = useTurnsWithin();

  const [request] = requests;
  if (!request) return null;
  const closeThen = (answer: () => void) => () => {
    setRequests(([, ...waiting]) => waiting);
    answer();
  };
  return (
    <OverlayTurns value={turns}>
      <Dialog visible subject={request} onDismiss={closeThen(request.onDismiss)}>
        <Dialog.Title>{request.title}</Dialog.Title>
        {request.message && <Text style={styles.message}>{request.message}</Text>}
        <Dialog.Buttons
          buttons={request.buttons.map(({title, onPress}) => ({
            title,
            onPress: closeThen(onPress),
          }))}
        />
      </Dialog>
    </OverlayTurns>
  );
}

const styles = StyleSheet.create({message: {marginTop: 8}});
