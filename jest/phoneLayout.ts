import {screen} from '@testing-library/react-native/pure';
import {Dimensions, PixelRatio, type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {type ReactTestRendererJSON, type ReactTestRendererNode} from 'react-test-renderer';
import {
  Edge,
  Errata,
  loadYoga,
  type MeasureFunction,
  MeasureMode,
  type Node,
} from 'yoga-layout/load';
import {setStyle} from './layoutStyles';

let newNode: () => Node;

/** Makes the phones' layout engine ready, set up as React Native does it. */
export async function loadPhoneLayout() {
  const {Config, Node} = await loadYoga();
  const config = Config.create();
  config.setErrata(Errata.All);
  newNode = () => Node.create(config);
}

/** Fails where a phone has no room for a text that a test has left on the screen. */
export function expectRoomForTexts() {
  const drawn = screen.isDetached ? null : screen.toJSON();
  if (!drawn) return;
  const texts: PhoneText[] = [];
  const {width, height} = Dimensions.get('window');
  const root = newNode();
  setStyle(root, {width, height});
  [drawn].flat().forEach((top, place) => root.insertChild(build(top, texts), place));
  root.calculateLayout(width, height);
  const cut = texts.filter(isCut).map(({words}) => `  "${words}"`);
  root.freeRecursive();
  if (!cut.length) return;
  throw new Error(`On a phone there is no room for

${[...new Set(cut)].join('\n')}

Phones lay out otherwise than browsers. Around the text, look for
- a fixed height, most of all with padding in it: as "minHeight" it grows;
- a ScrollView, which may take all the room there is: with "flexGrow: 0" it doesn't.`);
}

interface PhoneText {
  words: string;
  fontSize: number;
  lineHeight: number;
  mostLines: number;
  node: Node;
}

/** The engine's node for what is drawn, with all that is in it. The texts are noted down. */
function build(drawn: ReactTestRendererJSON, texts: PhoneText[], parent?: ReactTestRendererJSON) {
  const node = newNode();
  const style = StyleSheet.flatten(styleOf(drawn, parent)) ?? {};
  setStyle(node, style);
  if (style.display === 'none') return node;
  if (drawn.type === 'Text') {
    const text = {words: wordsOf(drawn), ...lettersOf(drawn, style), node};
    node.setMeasureFunc(measure(text));
    if (text.words) texts.push(text);
    return node;
  }
  for (const child of drawn.children ?? []) {
    if (typeof child === 'string' || child.type === 'RCTRefreshControl') continue;
    node.insertChild(build(child, texts, drawn), node.getChildCount());
  }
  return node;
}

/** With what React Native adds on a phone: its stand-ins for tests leave that out. */
function styleOf(
  {type, props}: ReactTestRendererJSON,
  parent?: ReactTestRendererJSON,
): StyleProp<TextStyle> {
  const {width, height} = Dimensions.get('window');
  if (type === 'Modal') return {position: 'absolute', width, height};
  if (type === 'RCTScrollView')
    return [{flexGrow: 1, flexShrink: 1, overflow: 'scroll'}, directionOf(props), props.style];
  if (parent?.type === 'RCTScrollView')
    return [directionOf(parent.props), parent.props.contentContainerStyle];
  return props.style;
}

const directionOf = ({horizontal}: ReactTestRendererJSON['props']): TextStyle => ({
  flexDirection: horizontal ? 'row' : 'column',
});

const wordsOf = (drawn: ReactTestRendererNode): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(wordsOf).join('');

/** As large as the seller wants them. */
function lettersOf({props}: ReactTestRendererJSON, {fontSize = 14, lineHeight}: TextStyle) {
  const most = props.allowFontScaling === false ? 1 : props.maxFontSizeMultiplier || Infinity;
  const growth = Math.min(PixelRatio.getFontScale(), most);
  return {
    fontSize: fontSize * growth,
    lineHeight: (lineHeight ?? fontSize * 1.2) * growth,
    mostLines: props.numberOfLines || Infinity,
  };
}

/** Of all its lines. Letters are about half as wide as they are high. */
function heightOf({words, fontSize, lineHeight, mostLines}: PhoneText, width: number) {
  const lettersInLine = Math.max(1, width / (fontSize / 2));
  const lines = Math.max(1, Math.ceil(words.length / lettersInLine));
  return lineHeight * Math.min(lines, mostLines);
}

const measure =
  (text: PhoneText): MeasureFunction =>
  (width, widthMode, height, heightMode) => {
    const widest = widthMode === MeasureMode.Undefined ? Infinity : width;
    const highest = heightMode === MeasureMode.Undefined ? Infinity : height;
    return {
      width: Math.min((text.words.length * text.fontSize) / 2, widest),
      height: Math.min(heightOf(text, widest), highest),
    };
  };

/** Phones draw no line that doesn't fit. */
function isCut(text: PhoneText) {
  const {node} = text;
  const around = (edge: Edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge);
  const width = node.getComputedWidth() - around(Edge.Left) - around(Edge.Right);
  const height = node.getComputedHeight() - around(Edge.Top) - around(Edge.Bottom);
  // The engine rounds to whole points.
  return width <= 0 || height < Math.floor(heightOf(text, width));
}
