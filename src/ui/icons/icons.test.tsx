/*
 * Renders the icon components and checks what a user meets: the fill of each glyph under the two
 * looks, the name and state told to a screen reader, and what an image icon shows before its
 * drawing comes or without a source. The look is a flag in the shared flagStore, which the colour
 * cases switch off halfway through.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Path} from 'react-native-svg';
import {flagStore} from '@/runtime/stores';
import {Checkbox, CheckboxItem} from './Checkbox';
import type {IconProps} from './createIcon';
import {CloseIcon, DeleteIcon, EditIcon, SearchIcon, SwapVertical} from './glyphs';
import {ImageIcon} from './ImageIcon';

/**
 * Spreads the present keys first, so the other flags keep their values.
 */
const showLook = (enableBottomNavigation: boolean) =>
  flagStore.setState(({keys}) => ({keys: {...keys, enableBottomNavigation}}));

// The store outlives a test. Each colour case ends with the flag off, so without this the next one
// would meet its first expectation in the drawer look.
afterEach(() => showLook(true));

const grey = '#666666';

test.each<[string, ComponentType<IconProps>, string, string, string]>([
  // with bottom tabs: asked for red, asked for none; with a drawer: asked for none
  ['CloseIcon', CloseIcon, grey, grey, '#ffffff'],
  ['SearchIcon', SearchIcon, grey, grey, '#ffffff'],
  ['EditIcon', EditIcon, grey, grey, '#2A55E5'],
  ['DeleteIcon', DeleteIcon, grey, grey, '#2A55E5'],
  ['SwapVertical', SwapVertical, 'red', grey, '#FFFFFF'],
])('%s has the colour of the look', (_name, Icon, tabsRed, tabsPlain, drawerPlain) => {
  // Unmounts before it returns, so each reading comes from a fresh render under the flag set at
  // that moment.
  const fillOf = (color?: string) => {
    const {UNSAFE_getByType, unmount} = render(<Icon color={color} />);
    const {fill} = UNSAFE_getByType(Path).props;
    unmount();
    return fill;
  };
  expect([fillOf('red'), fillOf()]).toEqual([tabsRed, tabsPlain]);
  showLook(false);
  // With the flag off, a given colour is used as it is, and only an icon without one falls back to
  // its own default.
  expect([fillOf('red'), fillOf()]).toEqual(['red', drawerPlain]);
});

test('a pressable icon has a name, which its caller may replace', () => {
  const {rerender} = render(<CloseIcon onPress={() => {}} />);
  screen.getByRole('button', {name: 'Close'});
  rerender(<CloseIcon onPress={() => {}} accessibilityLabel="Close the drawer" />);
  screen.getByRole('button', {name: 'Close the drawer'});
});

test('a checkbox tells its state, alone and with its label', () => {
  const onPress = jest.fn();
  render(
    <>
      <Checkbox selected accessibilityLabel="Select order" onPress={onPress} />
      <CheckboxItem label="Select all" onPress={onPress} />
    </>,
  );
  screen.getByRole('checkbox', {name: 'Select order', checked: true});
  fireEvent.press(screen.getByRole('checkbox', {name: 'Select all', checked: false}));
  // Both checkboxes share the mock, so a count of one also shows that the press was not reported
  // twice.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a drawing from the network keeps its room until it comes', () => {
  // A promise that never settles holds the icon in its waiting state.
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  render(<ImageIcon testID="logo" source={{uri: 'logo.svg'}} width={60} style={{margin: 6}} />);
  // The height of 24 is not asked for above, so it has to come from the icon itself.
  expect(screen.getByTestId('logo')).toHaveStyle({width: 60, height: 24, margin: 6});
});

test('an image icon without a source draws nothing', () => {
  expect(render(<ImageIcon />).toJSON()).toBeNull();
});
