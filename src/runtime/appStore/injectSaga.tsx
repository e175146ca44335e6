import {type ComponentType, useEffect, useEffectEvent} from 'react';

/** Begins a task that goes on by itself, such as one or several `watch`, and gives what ends it. */
export type Saga<Argument = void> = (argument: Argument) => () => void;

/** Begins at every injection, and ends with the screen. */
export const RESTART_ON_REMOUNT = '@@saga-injector/restart-on-remount';
/** Begins at the first injection, and ends with the app. */
export const DAEMON = '@@saga-injector/daemon';
/** Begins at the first injection, ends with that screen, and never begins again. */
export const ONCE_TILL_UNMOUNT = '@@saga-injector/once-till-unmount';

const modes = [RESTART_ON_REMOUNT, DAEMON, ONCE_TILL_UNMOUNT] as const;
type Mode = (typeof modes)[number];

interface SagaDescriptor<Argument> {
  saga: Saga<Argument>;
  /** `DAEMON` when not given. */
  mode?: Mode;
}

interface RunningTask {
  mode: Mode;
  end: () => void;
}

const tasks = new Map<string, RunningTask | 'done'>();

const refuse = (problem: string): never => {
  throw new Error(`(app/utils...) injectSaga: Expected ${problem}`);
};

function checkKey(key: string): void {
  if (!key) refuse('`key` to be a non empty string');
}

function end(key: string): void {
  const task = tasks.get(key);
  if (task && task !== 'done') task.end();
}

/** Begins a task under its key, unless the mode says that it has had its turn. */
export function injectSaga<Argument>(
  key: string,
  {saga, mode}: SagaDescriptor<Argument>,
  argument: Argument,
): void {
  checkKey(key);
  const wanted = mode || DAEMON;
  if (!modes.includes(wanted)) refuse('a valid saga descriptor');
  if (tasks.has(key) && wanted !== RESTART_ON_REMOUNT) return;
  end(key);
  tasks.set(key, {mode: wanted, end: saga(argument)});
}

/** The screen of a task has closed. */
export function ejectSaga(key: string): void {
  checkKey(key);
  const task = tasks.get(key);
  if (!task || task === 'done' || task.mode === DAEMON) return;
  task.end();
  tasks.set(key, 'done');
}

/** Gives the calling screen a task of the application store; it runs before the screen's next effect. */
export function useInjectSaga({key, ...descriptor}: SagaDescriptor<void> & {key: string}): void {
  const inject = useEffectEvent(() => injectSaga(key, descriptor, undefined));
  const eject = useEffectEvent(() => ejectSaga(key));
  useEffect(() => {
    inject();
    return () => eject();
  }, []);
}

/** `useInjectSaga` around a component, whose properties the task is given. */
export const withSaga =
  <Props extends object>({key, ...descriptor}: SagaDescriptor<Props> & {key: string}) =>
  (Component: ComponentType<Props>) =>
    function WithSaga(props: Props) {
      useInjectSaga({key, ...descriptor, saga: () => descriptor.saga(props)});
      return <Component {...props} />;
    };
