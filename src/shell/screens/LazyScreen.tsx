import {type ComponentType, useEffect, useState} from 'react';
import {useLostAnswer} from '@/runtime/net';
import {Page} from '@/ui/page';
import {FailedScreen} from './FailedScreen';

type Load<Props> = () => Promise<{default: ComponentType<Props>}>;

const loaded = new Map<unknown, unknown>();

/** Fetches a screen's code. Called ahead of time, it saves the screen its loader. */
export async function loadScreen<Props>(load: Load<Props>): Promise<ComponentType<Props>> {
  const {default: screen} = await load();
  loaded.set(load, screen);
  return screen;
}

/** A screen whose code is fetched when it is first opened, so it may fail like a call. */
export function LazyScreen<Props extends object>({load, ...props}: Props & {load: Load<Props>}) {
  const [Screen, setScreen] = useState(() => loaded.get(load) as ComponentType<Props> | undefined);
  const [error, setError] = useState<unknown>();
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    // Also when it is there by now: it may have come after this was drawn.
    loadScreen(load).then(screen => setScreen(() => screen), setError);
  }, [load, attempt]);

  const retry = () => {
    setError(undefined);
    setAttempt(attempt + 1);
  };
  useLostAnswer(!!error, retry);

  if (Screen) return <Screen {...(props as unknown as Props)} />;
  if (error) return <FailedScreen onRetry={retry} />;
  return (
    <Page>
      <Page.Body loading />
    </Page>
  );
}
