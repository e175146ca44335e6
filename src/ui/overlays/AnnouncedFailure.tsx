import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {Failure, type FailureProps} from '../display/Failure';
import {ServerError} from './ServerError';

/** A failure that a dialog tells. Once that is read away, its place still offers another try. */
export function AnnouncedFailure(props: FailureProps) {
  const [isRead, setRead] = useState(false);
  // A dialog lies over the whole window: one of a screen below would block the screen in front.
  const isFocused = useIsFocused();
  return (
    <>
      <ServerError
        visible={isFocused && !isRead}
        msg={props.message}
        onHide={() => setRead(true)}
        onRetry={props.onRetry}
      />
      {isRead && <Failure {...props} />}
    </>
  );
}
