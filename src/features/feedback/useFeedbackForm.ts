import {useState} from 'react';
import {serverWords, useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {useKept, useUnsaved} from '@/ui/page';
import {sendFeedback} from './requests';
import {targets, tracker} from './targets';

type Feedback = Parameters<typeof sendFeedback>[0];

const blank: Feedback = {appUseful: true, message: ''};

/** What the seller thinks of the app, and its way to the marketplace. */
export function useFeedbackForm() {
  const kept = useKept<Feedback>('feedback') ?? blank;
  const [appUseful, setAppUseful] = useState(kept.appUseful);
  const [message, setMessage] = useState(kept.message);
  const [isThanked, setThanked] = useState(false);
  const isWritten = !appUseful || !!message;
  const {send} = useUnsaved({name: 'feedback', work: isWritten ? {appUseful, message} : undefined});
  const {busy, run} = useAction((feedback: Feedback) => send(() => sendFeedback(feedback)));

  const saveFeedback = async () => {
    tracker.target(targets.SendFeedback).click();
    const result = await run({appUseful, message});
    if (!result) return;
    if (result.error) {
      const text = serverWords(result.error, 'Something went wrong. Please try again later');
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
