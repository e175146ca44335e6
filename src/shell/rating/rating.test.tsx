/*
 * Follows a rating from the first drawer to what comes after it, on a rendered feature with a
 * button that calls showRating. rate opens the drawer, presses the stars and then Done; each test
 * goes on from there, to the store after 4 stars and to the text box for the reason after 2 or 3.
 * The last test also reads the calls that reached the marketplace, to see what was sent.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openOutside} from '@/platform/linkOpener';
import {Button} from '@/ui/buttons';
import {showToast} from '@/ui/overlays';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {renderFeature} from '@test/renderFeature';
import {showRating} from '.';

const question = {message: 'How was it?', component: 'L1_Manual'};

const Listings = () => <Button onPress={() => void showRating(question)}>Give feedback</Button>;

async function rate(stars: string) {
  renderFeature('Listings', Listings);
  fireEvent.press(screen.getByText('Give feedback'));
  fireEvent.press(await screen.findByLabelText(stars));
  await press('Done');
}

test('a happy seller is led to the store', async () => {
  await rate('4 stars');
  fireEvent.press(await screen.findByText('Rate now'));
  expect(openOutside).toHaveBeenCalledWith(expect.stringContaining('hl=en_IN'));
  await waitFor(() => expect(screen.queryByText('Rate now')).not.toBeOnTheScreen());
});

test('half a reason is there again after a tap beside its drawer', async () => {
  await openMarketplace('demo');
  await rate('2 stars');
  fireEvent.changeText(await screen.findByLabelText('Feedback'), 'The list is');
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByLabelText('Feedback')).not.toBeOnTheScreen());
  // Unmounting and rendering anew shows that the draft is kept outside the state of the
  // components.
  screen.unmount();
  await rate('2 stars');
  expect((await screen.findByLabelText('Feedback')).props.value).toBe('The list is');
});

test("any other seller's reason is sent as it was typed, and stays until it has arrived", async () => {
  const marketplace = await openMarketplace('demo');
  await rate('3 stars');
  const text = await screen.findByLabelText('Feedback');

  fireEvent.changeText(text, ' abc ');
  fireEvent.press(screen.getByText('Send'));
  expect(showToast).toHaveBeenLastCalledWith('Feedback is too short');

  fireEvent.changeText(text, ' Slow ');
  // One character over the limit of 250, so this change is refused and " Slow " stays the text to
  // be sent.
  fireEvent.changeText(text, 'x'.repeat(251));
  marketplace.next({path: '/capture', status: 500});
  fireEvent.press(screen.getByText('Send'));
  // The button is busy with the first sending; pressing it again must not lead to another call.
  fireEvent.press(screen.getByRole('button', {busy: true}));
  await waitFor(() =>
    expect(showToast).toHaveBeenLastCalledWith('Somthing went wrong, Please retry!'),
  );

  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(screen.queryByText('Send')).not.toBeOnTheScreen());
  const calls = marketplace.calls.map(({path, text}) => [path, JSON.parse(text)]);
  const feedback = {component_name: 'L1_Manual', rating: 3, comment: ' Slow '};
  const call = [
    '/feedback/LISTINGS_20_1/capture',
    {...feedback, urls: [], likes: [], dislikes: []},
  ];
  // One call for the sending that failed and one for the retry. Both carry the same text, so the
  // failure lost nothing, and the press on the busy button added no third.
  expect(calls).toEqual([call, call]);
});
