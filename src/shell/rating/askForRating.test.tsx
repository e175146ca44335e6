/*
 * Checks how often askForRating really asks, with the drawer on screen and the count kept between
 * calls. succeed stands for one success of an action and returns the events heard so far. That
 * list goes on filling after the return, so a test can press a button and then look at the same
 * list.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {asyncStore} from '@/platform/asyncStore';
import {HelperViews} from '@/ui/overlays';
import {Phone} from '@test/Phone';
import {askForRating} from './askForRating';

const succeed = async (action: string) => {
  const events: string[] = [];
  const onEvent = (event: string) => void events.push(event);
  await act(async () => {
    void askForRating({action, message: 'How was it?', component: action, onEvent}).then(() =>
      events.push('end'),
    );
  });
  return events;
};

test('a seller who waves the question off is asked ever more rarely', async () => {
  render(<HelperViews />, {wrapper: Phone});
  const asked: number[] = [];
  // The count is compared before the new success is added, so a wait of 2 asks at the 3rd time.
  // Each refusal resets the count and doubles the wait: 3 + 4 + 1 = 8, then 8 + 8 + 1 = 17.
  for (let time = 1; time <= 17; time++) {
    const events = await succeed('ARCHIVE');
    if (events[0] !== 'Attempt') continue;
    asked.push(time);
    await act(async () => fireEvent.press(screen.getByText('Not Now')));
    expect(events).toEqual(['Attempt', 'Ignored', 'end']);
  }
  expect(asked).toEqual([3, 8, 17]);
});

test('nobody is asked again after a rating, nor when the phone cannot keep count', async () => {
  render(<HelperViews />, {wrapper: Phone});
  await succeed('OPTIN');
  await succeed('OPTIN');
  await succeed('OPTIN');
  await act(async () => fireEvent.press(screen.getByText('Done')));
  for (let time = 1; time <= 9; time++) await expect(succeed('OPTIN')).resolves.toEqual(['end']);

  // A count that can't be read is taken as not due: the promise ends without a question and
  // without an error.
  const reading = jest.spyOn(asyncStore, 'getItem').mockRejectedValue(new Error('full'));
  await expect(succeed('DEACTIVATE')).resolves.toEqual(['end']);
  reading.mockRestore();
});
