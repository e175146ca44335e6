import {fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet, View} from 'react-native';
import {Grid} from './Grid';

const cellStyles = () =>
  screen.getAllByTestId('cell').map(cell => StyleSheet.flatten(cell.props.style));

test('the cells share the measured width; an empty child keeps its place', () => {
  render(
    <Grid testID="grid">
      <View testID="cell" style={{height: 40}} />
      {null}
      <View testID="cell" />
      <View testID="cell" />
    </Grid>,
  );
  expect(screen.queryAllByTestId('cell')).toEqual([]);

  fireEvent(screen.getByTestId('grid'), 'layout', {nativeEvent: {layout: {width: 360}}});
  const [first, third, fourth] = cellStyles();
  expect(first).toMatchObject({width: 159, height: 40, marginTop: 0, marginRight: 12});
  expect(third).toMatchObject({marginTop: 12, marginRight: 12});
  expect(fourth).toMatchObject({marginTop: 12, marginRight: 0});
});
