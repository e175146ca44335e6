import {render, screen} from '@testing-library/react-native';
import {PixelRatio, StyleSheet} from 'react-native';
import {flagStore} from '@/runtime/stores';
import {Text, type TextProps} from './Text';
import {TextType} from './textTypes';

const showLook = (enableBottomNavigation: boolean) =>
  flagStore.setState(({keys}) => ({keys: {...keys, enableBottomNavigation}}));

afterEach(() => showLook(true));

function styleOf(props: TextProps) {
  render(<Text {...props}>Orders</Text>);
  return StyleSheet.flatten(screen.getByText('Orders').props.style);
}

test.each<[TextProps, string, string]>([
  [{}, 'Regular', 'Regular'],
  [{fontWeight: 'bold'}, 'Bold', 'SemiBold'],
  [{fontWeight: '500'}, 'Medium', 'SemiBold'],
  [{fontWeight: '300'}, 'Light', 'Regular'],
  [{fontWeight: 900}, 'Black', 'Regular'],
  [{style: [{fontWeight: '600'}]}, 'SemiBold', 'SemiBold'],
  [{style: {fontWeight: '600'}, fontWeight: '400'}, 'Regular', 'Regular'],
  [{style: {fontFamily: 'InterDisplay-Bold'}}, 'Regular', 'Regular'],
  [{fontFamily: 'InterDisplay-Bold'}, 'Bold', 'Bold'],
])('%p is set in %s with bottom tabs, in %s with a drawer', (props, withTabs, withDrawer) => {
  expect(styleOf(props).fontFamily).toBe(`InterDisplay-${withTabs}`);
  screen.unmount();
  showLook(false);
  expect(styleOf(props).fontFamily).toBe(`InterDisplay-${withDrawer}`);
});

test.each([
  ['₹1,68,110', true],
  ['-₹590.50', true],
  ['(-) ₹113.76', true],
  ['3.6L', true],
  ['12', false],
  ['Pay ₹1,68,110 today', false],
  ['26 Dec', false],
])('"%s" would mislead if it were broken or cut: %s', (text, isWhole) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(<Text numberOfLines={2}>{text}</Text>);
  expect(screen.getByText(text).props).toMatchObject(
    // Elsewhere letters twice as large have twice the lines.
    isWhole ? {numberOfLines: 1, adjustsFontSizeToFit: true} : {numberOfLines: 4},
  );
});

test('only the face carries the weight, or Android would leave the typeface', () => {
  expect(styleOf({style: {fontWeight: '700'}})).toMatchObject({
    fontFamily: 'InterDisplay-Bold',
    fontWeight: undefined,
  });
});

test("the type, the colour and the caller's style lie over each other in this order", () => {
  expect(styleOf({type: TextType.TITLE, color: 'white', style: {fontSize: 18}})).toMatchObject({
    fontSize: 18,
    lineHeight: 24,
    color: 'white',
  });
  expect(styleOf({type: TextType.ERROR})).toMatchObject({fontSize: 14, color: '#E85C5C'});
});

test.each([TextType.HEADER, undefined])('type %p draws as BODY', type => {
  expect(styleOf({type})).toMatchObject({fontSize: 14, lineHeight: 20, color: '#3D464D'});
});
