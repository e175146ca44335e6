import {useState} from 'react';
import {useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {sendFeedback} from './requests';
import {targets, tracker} from './targets';

/** What the seller thinks of the app, and its way to the marketplace. */
export function useFeedbackForm() {
  const [appUseful, setAppUseful] = useState(true);
  const [message, setMessage] = useState('');
  const [isThanked, setThanked] = useState(false);
  const {busy, run} = useAction(sendFeedback);

  const saveFeedback = async () => {
    tracker.target(targets.SendFeedback).click();
    const result = await run({appUseful, message});
    if (!result) return;
    if (result.error) {
      const text = 'Something went wrong. Please try again later';
      snackbar.show({text, error: result.error});
    } else {
      setThanked(true);
    }
  };

  return [
    {appUseful, message, isSending: busy, isThanked},
    {setAppUseful, setMessage, saveFeedback, endThanks: () => setThanked(false)},
  ] as const;
}
