import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Phone} from '@test/Phone';
import {copyToClipboard} from '@/platform/clipboard';
import {snackbar} from '@/ui/overlays';
import {DataItem} from './DataItem';
import {type DataListRow} from './rows';

const showMessage = jest.spyOn(snackbar, 'show');
const trackEvent = jest.fn();
beforeEach(() => jest.clearAllMocks());

function press(row: Partial<DataListRow>) {
  const data = {type: 'text', title: 'Row', ...row};
  render(<DataItem data={data} trackEvent={trackEvent} />, {wrapper: Phone});
  fireEvent.press(screen.getByText('Row'));
}

test('a row without a link shows its message, and nothing when it has none', () => {
  press({unavailabilityMessage: 'Use a computer.'});
  expect(showMessage).toHaveBeenCalledWith({text: 'Use a computer.', disableEllipsis: true});
  showMessage.mockClear();
  press({});
  expect(showMessage).not.toHaveBeenCalled();
  expect(trackEvent).toHaveBeenCalledTimes(2);
});

test('a heading takes no tap', () => {
  press({type: 'header', unavailabilityMessage: 'Use a computer.'});
  expect([trackEvent.mock.calls, showMessage.mock.calls]).toEqual([[], []]);
});

test('a row with something to copy copies it, and opens and reports nothing', async () => {
  press({copyToClipBoard: 'SALE20', copySuccessText: 'Copied', ctaLink: 'https://sale.example'});
  await waitFor(() =>
    expect(showMessage).toHaveBeenCalledWith({text: 'Copied', variant: 'positive'}),
  );
  expect(copyToClipboard).toHaveBeenCalledWith('SALE20');
  expect(trackEvent).not.toHaveBeenCalled();
});
