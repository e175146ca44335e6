import {useEffect, useState} from 'react';
import {type RootRouteRow, type RootScreen, type RouteProps} from '@/routes';
import {Page} from '@/ui/page';
import {ComingScreen} from './ComingScreen';

const loaded = new Map<string, RootScreen>();

/** A root route's screen. Its code is fetched when it is first opened, so it may fail like a call. */
export function LazyScreen({row, ...props}: RouteProps & {row: RootRouteRow}) {
  const {name, load} = row;
  const [Screen, setScreen] = useState(() => loaded.get(name));
  const [error, setError] = useState<unknown>();
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    if (!load || loaded.has(name)) return;
    load().then(screen => {
      loaded.set(name, screen);
      setScreen(() => screen);
    }, setError);
  }, [name, load, attempt]);

  const retry = () => {
    setError(undefined);
    setAttempt(attempt + 1);
  };

  if (!load) return <ComingScreen title={row.title} />;
  if (Screen) return <Screen {...props} />;
  return (
    <Page>
      <Page.Body loading={!error} error={error} onRetry={retry} />
    </Page>
  );
}
