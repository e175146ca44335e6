import {useEffect, useRef, useState} from 'react';
import {canRecogniseSpeech, recogniseSpeech, stopListening} from '@/platform/speech';
import {snackbar} from '@/ui/overlays';
import {Throttle} from '@/ui/select';

const problems = {
  refused: 'Please allow the microphone to search by voice.',
  failed: 'Sorry, that was not understood. Please try again.',
};

/** Turns what the seller says into text. */
export function useSpeechRecognition(onText: (text: string) => void) {
  const [isAvailable] = useState(canRecogniseSpeech);
  const [recInProgress, setInProgress] = useState(false);
  const [volume, setVolume] = useState(0);
  const drop = useRef<() => void>(undefined);
  useEffect(() => () => drop.current?.(), []);

  const start = () => {
    const followVolume = Throttle(setVolume);
    drop.current?.();
    drop.current = recogniseSpeech({
      onStart: () => setInProgress(true),
      onVolume: followVolume,
      onText(text) {
        setInProgress(false);
        onText(text);
      },
      onEnd(outcome) {
        followVolume.cancel();
        setInProgress(false);
        if (outcome !== 'heard') snackbar.show({text: problems[outcome], duration: 'short'});
      },
    });
  };
  const end = () => {
    setInProgress(false);
    stopListening();
  };
  return [
    {isAvailable, recInProgress, volume},
    {start, end},
  ] as const;
}
