import {ExpoSpeechRecognitionModule as recogniser} from 'expo-speech-recognition';

export interface SpeechListener {
  onStart: () => void;
  /** Between -2, which is silence, and 10. Browsers don't tell. */
  onVolume: (level: number) => void;
  onText: (text: string) => void;
  /** Always called last, also where listening never began. */
  onEnd: (outcome: 'heard' | 'refused' | 'failed') => void;
}

export const canRecogniseSpeech = (): boolean => recogniser.isRecognitionAvailable();

const refusals: readonly string[] = ['not-allowed', 'service-not-allowed'];

/** Listens until the speaker pauses. Returns how to drop it: nothing is reported from then on. */
export function recogniseSpeech(listener: SpeechListener): () => void {
  let outcome: Parameters<SpeechListener['onEnd']>[0] = 'heard';
  let isOver = false;
  const unlessOver =
    <Event>(handle: (event: Event) => void) =>
    (event: Event) => {
      if (!isOver) handle(event);
    };

  const subscriptions = [
    recogniser.addListener('speechstart', unlessOver(listener.onStart)),
    recogniser.addListener(
      'volumechange',
      unlessOver(event => listener.onVolume(event?.value ?? 0)),
    ),
    recogniser.addListener(
      'result',
      unlessOver(({results}) => results[0]?.transcript && listener.onText(results[0].transcript)),
    ),
    recogniser.addListener(
      'error',
      unlessOver(({error}) => (outcome = refusals.includes(error) ? 'refused' : 'failed')),
    ),
    recogniser.addListener(
      'end',
      unlessOver(() => end(outcome)),
    ),
  ];
  const close = () => {
    isOver = true;
    subscriptions.forEach(subscription => subscription.remove());
  };
  const end = (result: typeof outcome) => {
    close();
    listener.onEnd(result);
  };

  void begin().then(
    granted => !granted && !isOver && end('refused'),
    () => !isOver && end('failed'),
  );
  async function begin() {
    const {granted} = await recogniser.requestPermissionsAsync();
    if (granted && !isOver) {
      recogniser.start({lang: 'en-US', volumeChangeEventOptions: {enabled: true}});
    }
    return granted;
  }
  return () => {
    if (isOver) return;
    close();
    recogniser.abort();
  };
}

/** Ends listening; what was said so far is still reported. */
export const stopListening = (): void => recogniser.stop();
