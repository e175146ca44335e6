import {useState} from 'react';
import img_error_500 from '@/assets/images/app/img_error_500.png';
import {ErrorDialog} from './ErrorDialog';

interface ServerErrorProps {
  visible: boolean;
  /** What the server says of it. */
  msg?: string;
  /** Given: "OK" leaves the closing to the owner. */
  onHide?: () => void;
  onRetry?: () => void;
}

/** What a seller sees when a screen's data can't be had. */
export function ServerError({
  visible,
  msg = 'App is facing difficulty connecting to server. Please visit the page after some time.',
  onHide,
  onRetry,
}: ServerErrorProps) {
  const [asked, setAsked] = useState(visible);
  const [shown, setShown] = useState(visible);
  if (visible !== asked) {
    setAsked(visible);
    setShown(visible);
  }
  return (
    <ErrorDialog
      visible={shown}
      title="Unable to fetch data!"
      msg={msg}
      imgSrc={img_error_500}
      onDismiss={onHide}
      buttons={[
        {title: 'OK', onPress: onHide ?? (() => setShown(false))},
        {title: 'RETRY', onPress: onRetry},
      ]}
    />
  );
}
