import {render} from '@testing-library/react-native';
import {
  DAEMON,
  ejectSaga,
  injectSaga,
  ONCE_TILL_UNMOUNT,
  RESTART_ON_REMOUNT,
  withSaga,
} from './injectSaga';

const key = (name: string) => `${expect.getState().currentTestName} ${name}`;

test.each([
  [DAEMON, 'begin', 'begin'],
  [ONCE_TILL_UNMOUNT, 'begin end', 'begin end'],
  [RESTART_ON_REMOUNT, 'begin end', 'begin end begin'],
] as const)('%s: a task lives as long as its mode says', (mode, afterFirst, afterSecond) => {
  const steps: string[] = [];
  const saga = () => {
    steps.push('begin');
    return () => void steps.push('end');
  };
  injectSaga(key('task'), {saga, mode}, undefined);
  ejectSaga(key('task'));
  expect(steps.join(' ')).toBe(afterFirst);
  injectSaga(key('task'), {saga, mode}, undefined);
  expect(steps.join(' ')).toBe(afterSecond);
});

test('a second restart ends the task that still runs', () => {
  const end = jest.fn();
  const restart = () => injectSaga(key('task'), {saga: () => end, mode: RESTART_ON_REMOUNT}, null);
  restart();
  expect(end).not.toHaveBeenCalled();
  restart();
  expect(end).toHaveBeenCalledTimes(1);
});

test('a component gives its properties to its task, once', () => {
  const saga = jest.fn((_props: {id: number}) => () => {});
  const Screen = withSaga<{id: number}>({key: key('task'), saga})(() => null);
  const {rerender} = render(<Screen id={1} />);
  rerender(<Screen id={2} />);
  expect(saga.mock.calls).toEqual([[{id: 1}]]);
});
