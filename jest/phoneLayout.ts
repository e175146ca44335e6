import {screen} from '@testing-library/react-native/pure';
import {StyleSheet, type TextStyle} from 'react-native';
import {type ReactTestRendererJSON, type ReactTestRendererNode} from 'react-test-renderer';
import * as yoga from 'yoga-layout/load';

type Style = Record<string, unknown>;

const phone = {width: 360, height: 780};

let newNode: () => yoga.Node;

/** Makes the layout engine of phones ready, set up as React Native does it. */
export async function loadPhoneLayout() {
  const {Config, Node} = await yoga.loadYoga();
  const config = Config.create();
  config.setErrata(yoga.Errata.All);
  newNode = () => Node.create(config);
}

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** "flex-start" is `FlexStart` to the engine. */
const wordOf = (value: unknown) => String(value).split('-').map(capital).join('');

const words: Record<string, object> = {
  AlignContent: yoga.Align,
  AlignItems: yoga.Align,
  AlignSelf: yoga.Align,
  Display: yoga.Display,
  FlexDirection: yoga.FlexDirection,
  FlexWrap: yoga.Wrap,
  JustifyContent: yoga.Justify,
  Overflow: yoga.Overflow,
  PositionType: yoga.PositionType,
};
const gaps = {Gap: yoga.Gutter.All, RowGap: yoga.Gutter.Row, ColumnGap: yoga.Gutter.Column};
const sizes = /^(Flex(|Grow|Shrink|Basis)|AspectRatio|(Min|Max)?(Width|Height))$/;

const find = (list: object | undefined, name: string): unknown =>
  Object.entries(list ?? {}).find(([key]) => key === name)?.[1];

function applyStyle(node: yoga.Node, {position, ...style}: Style) {
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
  for (const [key, value] of Object.entries({positionType: position, ...style})) {
    if (value == null) continue;
    const name = capital(key);
    // The margin, padding or border of one side or of all, or else the place of one side.
    const [, around, side] = /^(Margin|Padding|Border)(.*?)(Width)?$/.exec(name) ?? [];
    const edge = find(yoga.Edge, around ? side || 'All' : name);
    const word = find(words[name], wordOf(value));
    const gap = find(gaps, name);
    if (word !== undefined) setters[`set${name}`](word);
    else if (gap !== undefined) setters.setGap(gap, value);
    else if (edge !== undefined) setters[`set${around ?? 'Position'}`](edge, value);
    else if (sizes.test(name)) setters[`set${name}`](value);
  }
}

const textOf = (drawn: ReactTestRendererNode): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(textOf).join('');

/** Letters are about half as wide as they are high. What has no room is cut. */
const measure =
  (text: string, {fontSize = 14, lineHeight = fontSize * 1.2}: TextStyle): yoga.MeasureFunction =>
  (room, widthMode, height, heightMode) => {
    const width = (text.length * fontSize) / 2;
    const isFree = widthMode === yoga.MeasureMode.Undefined;
    const lines = isFree ? 1 : Math.max(1, Math.ceil(width / room));
    return {
      width: isFree ? width : Math.min(width, room),
      height:
        heightMode === yoga.MeasureMode.Undefined
          ? lines * lineHeight
          : Math.min(lines * lineHeight, height),
    };
  };

/** The texts of the screen that nobody would see on a phone: they get no height there. */
export function textsWithoutRoom(): string[] {
  const drawn = screen.isDetached ? null : screen.toJSON();
  if (!drawn) return [];
  const texts: {text: string; node: yoga.Node}[] = [];

  function build({type, props, children}: ReactTestRendererJSON, given?: Style): yoga.Node {
    const node = newNode();
    const style: Style = {...given, ...StyleSheet.flatten(props.style)};
    if (type === 'Text') {
      const text = (children ?? []).map(textOf).join('');
      applyStyle(node, style);
      node.setMeasureFunc(measure(text, style));
      if (text) texts.push({text, node});
      return node;
    }
    const scrolls = type === 'RCTScrollView';
    const flexDirection = props.horizontal ? 'row' : 'column';
    if (scrolls) applyStyle(node, {flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll'});
    applyStyle(node, type === 'Modal' ? {position: 'absolute', ...phone} : style);
    const content = {flexDirection, ...StyleSheet.flatten(props.contentContainerStyle)};
    for (const child of children ?? []) {
      if (typeof child === 'string' || child.type === 'RCTRefreshControl') continue;
      node.insertChild(build(child, scrolls ? content : undefined), node.getChildCount());
    }
    return node;
  }

  const root = newNode();
  applyStyle(root, phone);
  for (const top of [drawn].flat()) root.insertChild(build(top), root.getChildCount());
  root.calculateLayout(phone.width, phone.height);
  const unseen = texts.filter(({node}) => node.getComputedHeight() === 0);
  root.freeRecursive();
  return unseen.map(({text}) => text);
}
