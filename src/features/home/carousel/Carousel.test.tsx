import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Dimensions, ScrollView, Text} from 'react-native';
import {Phone} from '@test/Phone';
import {Carousel} from './Carousel';

const {width} = Dimensions.get('window');

test('the slides go on by themselves to the last one, until the seller touches them', () => {
  render(<Carousel data={['1', '2', '3']} renderItem={text => <Text>{text}</Text>} />, {
    wrapper: Phone,
  });
  const strip = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(strip.instance, 'scrollTo');
  const scroll = (x: number) => fireEvent.scroll(strip, {nativeEvent: {contentOffset: {x, y: 0}}});
  const shown = () => {
    scrollTo.mockClear();
    act(() => jest.advanceTimersByTime(5_000));
    const [[target]] = [...scrollTo.mock.calls, [undefined]] as [{x: number} | undefined][];
    if (target) scroll(target.x);
    return target && target.x / width + 1;
  };
  expect([shown(), shown(), shown()]).toEqual([2, 3, undefined]);

  scroll(0);
  expect(shown()).toBe(2);
  fireEvent(screen.getByText('2'), 'startShouldSetResponderCapture');
  scroll(0);
  expect(shown()).toBeUndefined();
});
