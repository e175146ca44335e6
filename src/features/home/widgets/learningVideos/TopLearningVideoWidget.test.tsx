import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {openOutside} from '@/platform/linkOpener';
import {homepageTracker} from '../../targets';
import {TopLearningVideoWidget} from './TopLearningVideoWidget';

test('a video plays over the dashboard until it is closed; a webinar opens outside', async () => {
  await openMarketplace('demo');
  renderFeature('Homepage', TopLearningVideoWidget);
  fireEvent.press(await screen.findByLabelText('Five photos that sell, taken with your phone'));
  await screen.findByText(/embed\/better-photos/);
  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getAllByLabelText('Close')[0]);
  await waitFor(() => expect(screen.queryByText(/embed/)).not.toBeOnTheScreen());

  const report = jest.spyOn(homepageTracker, 'target');
  fireEvent.press(screen.getByLabelText(/Ask our experts/));
  expect(openOutside).toHaveBeenCalledWith(expect.stringMatching(/webinar$/));
  expect(screen.queryByText(/embed/)).not.toBeOnTheScreen();
  expect(report.mock.lastCall?.[2]).toMatchObject({Video_index: 4});
});
