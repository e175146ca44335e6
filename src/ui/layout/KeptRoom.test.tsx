import {fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet, Text} from 'react-native';
import {KeptRoom} from './KeptRoom';

const room = () => screen.root;
const layOut = (height: number) =>
  fireEvent(room(), 'layout', {nativeEvent: {layout: {x: 0, y: 0, width: 390, height}}});

test('what loads takes the room that it took the last time, whatever stands in for it or failed since', () => {
  const draw = (state: {isWaiting: boolean; hasFailed?: boolean}) => (
    <KeptRoom name="sales" {...state}>
      <Text>Sales</Text>
    </KeptRoom>
  );
  const heightAtStart = () => {
    screen.unmount();
    render(draw({isWaiting: true}));
    return StyleSheet.flatten(room().props.style)?.height;
  };
  render(draw({isWaiting: true}));
  expect(StyleSheet.flatten(room().props.style)?.height).toBeUndefined();
  layOut(40);
  screen.rerender(draw({isWaiting: false}));
  layOut(212.4);
  expect(heightAtStart()).toBe(212);
  screen.rerender(draw({isWaiting: false, hasFailed: true}));
  layOut(0);
  expect(heightAtStart()).toBe(212);
});
