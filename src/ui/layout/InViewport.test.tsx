import {act, render} from '@testing-library/react-native';
import {Dimensions, type LayoutRectangle} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {InViewport} from './InViewport';
import {createScrollSignal, ScrollSignalContext} from './scrollSignal';

jest.mock('./measureInWindow');

const window = Dimensions.get('window');
const putAt = (place: Partial<LayoutRectangle>) =>
  jest.mocked(measureInWindow).mockResolvedValue({x: 0, y: 0, width: 50, height: 100, ...place});

test.each([
  ['above the window', {y: -1}, undefined],
  ['at its lower edge', {y: window.height}, {isPartiallyVisible: true, isFullyVisible: false}],
  ['below it', {y: window.height + 1}, undefined],
  ['beside it', {x: window.width}, undefined],
  ['inside', {y: 0}, {isPartiallyVisible: true, isFullyVisible: true}],
])('%s', async (_name, place, report) => {
  putAt(place);
  const onChange = jest.fn();
  render(<InViewport onChange={onChange} />);
  await act(async () => {});
  expect(onChange.mock.calls).toEqual(report ? [[report]] : []);
});

test('it follows the scrolling, tells changes only, and nothing while disabled', async () => {
  const signal = createScrollSignal();
  const onChange = jest.fn();
  const element = (disabled: boolean) => (
    <ScrollSignalContext value={signal}>
      <InViewport disabled={disabled} onChange={onChange} />
    </ScrollSignalContext>
  );
  const scrollTo = async (y: number) => {
    putAt({y});
    signal.send();
    await act(() => jest.advanceTimersByTimeAsync(100));
  };
  putAt({y: 2_000});
  const {rerender} = render(element(false));
  await scrollTo(1_500);
  expect(onChange).not.toHaveBeenCalled();
  await scrollTo(200);
  await scrollTo(100);
  expect(onChange).toHaveBeenCalledTimes(1);
  rerender(element(true));
  await scrollTo(-500);
  expect(onChange).toHaveBeenCalledTimes(1);
});
