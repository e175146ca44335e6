import {act, renderHook} from '@testing-library/react-native';
import {type ReactNode} from 'react';
import type * as FakeNetwork from '@/platform/__mocks__/network';
import {watchAppState} from '@test/watchAppState';
import {renewAll, whileChanging, whileSettling} from '.';
import {ShownRecords, useRenewal} from './useRenewal';

const {bringNetworkBack} = jest.requireMock<typeof FakeNetwork>('@/platform/network');

const MINUTE = 60_000;
const passes = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
/** Without an answer it may be done, and a refusal says that the record is another by now. */
const change = () => act(() => whileChanging(['orders'], async () => ({error: 'No answer'})));

const Area = ({children}: {children: ReactNode}) => (
  <ShownRecords value={['orders']}>{children}</ShownRecords>
);

function openScreen(isOwed?: boolean) {
  const goTo = watchAppState();
  /** Each answer comes when the test says so. */
  const answers: (() => void)[] = [];
  const renew = jest.fn(() => new Promise<void>(resolve => answers.push(resolve)));
  renderHook(() => useRenewal(renew, isOwed), {wrapper: Area});
  const answer = () => act(async () => answers.shift()?.());
  return {goTo, answer, times: () => renew.mock.calls.length};
}

test('a change is followed at once, whatever else is under way', async () => {
  const {times} = openScreen();
  const hanging = new Promise<void>(() => {});
  void whileChanging([], () => hanging);
  void whileChanging(['notifications'], () => hanging);
  await change();
  await passes();
  expect(times()).toBe(1);
});

test('cards that slide out hold their list, and no longer', async () => {
  const {times} = openScreen();
  void whileSettling(() => new Promise(resolve => setTimeout(resolve, 500)));
  await change();
  await passes(400);
  expect(times()).toBe(0);
  await passes(101);
  expect(times()).toBe(1);
});

test('on a slow line each renewal ends before the next begins, and the last change counts, too', async () => {
  const {answer, times} = openScreen();
  for (let changes = 0; changes < 3; changes++) {
    await change();
    await passes();
  }
  expect(times()).toBe(1);
  await answer();
  expect(times()).toBe(2);
  await answer();
  expect(times()).toBe(2);
});

test('who comes back to the app after some minutes finds it renewed', async () => {
  const {goTo, answer, times} = openScreen();
  const isAwayFor = async (time: number) => {
    await goTo('background');
    await passes(time);
    await goTo('active');
    await answer();
    return times();
  };
  expect(await isAwayFor(MINUTE)).toBe(0);
  expect(await isAwayFor(10 * MINUTE)).toBe(1);
  expect(await isAwayFor(MINUTE)).toBe(1);
});

test('soon after each midnight, on the server too, what was said of today is asked for again', async () => {
  jest.setSystemTime(new Date('2026-12-24T23:59'));
  const {times, answer} = openScreen();
  await passes(MINUTE + 5000);
  expect(times()).toBe(0);
  await passes(MINUTE / 2);
  expect(times()).toBe(1);
  await answer();
  await passes(24 * 60 * MINUTE);
  expect(times()).toBe(2);
});

test('what is owed is made up for on the way back, and with the next network', async () => {
  const {goTo, answer, times} = openScreen(true);
  await answer();
  const before = times();
  await goTo('background');
  expect(times()).toBe(before);
  await goTo('active');
  await answer();
  expect(times()).toBe(before + 1);
  await act(async () => bringNetworkBack());
  expect(times()).toBe(before + 2);
});

test('a pull renews at once all that is shown', () => {
  const {times} = openScreen();
  act(renewAll);
  expect(times()).toBe(1);
});
