import {type TextStyle, type ViewStyle} from 'react-native';
import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

const aligns = {
  auto: Align.Auto,
  baseline: Align.Baseline,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  'flex-start': Align.FlexStart,
  'space-around': Align.SpaceAround,
  'space-between': Align.SpaceBetween,
  'space-evenly': Align.SpaceEvenly,
  stretch: Align.Stretch,
};
const boxSizings = {'border-box': BoxSizing.BorderBox, 'content-box': BoxSizing.ContentBox};
const directions = {
  column: FlexDirection.Column,
  'column-reverse': FlexDirection.ColumnReverse,
  row: FlexDirection.Row,
  'row-reverse': FlexDirection.RowReverse,
};
const displays = {contents: Display.Contents, flex: Display.Flex, none: Display.None};
const justifies = {
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'flex-start': Justify.FlexStart,
  'space-around': Justify.SpaceAround,
  'space-between': Justify.SpaceBetween,
  'space-evenly': Justify.SpaceEvenly,
};
const overflows = {hidden: Overflow.Hidden, scroll: Overflow.Scroll, visible: Overflow.Visible};
const positions = {
  absolute: PositionType.Absolute,
  relative: PositionType.Relative,
  static: PositionType.Static,
};
const wraps = {nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse};

/** How the engine is told of each style that it heeds. All others only paint. */
const setters: Record<string, (node: Node, value: never) => void> = {
  alignContent: (node, value) => node.setAlignContent(aligns[value]),
  alignItems: (node, value) => node.setAlignItems(aligns[value]),
  alignSelf: (node, value) => node.setAlignSelf(aligns[value]),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  boxSizing: (node, value) => node.setBoxSizing(boxSizings[value]),
  display: (node, value) => node.setDisplay(displays[value]),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: (node, value) => node.setFlexDirection(directions[value]),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: (node, value) => node.setFlexWrap(wraps[value]),
  justifyContent: (node, value) => node.setJustifyContent(justifies[value]),
  overflow: (node, value) => node.setOverflow(overflows[value]),
  position: (node, value) => node.setPositionType(positions[value]),

  height: (node, value) => node.setHeight(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  width: (node, value) => node.setWidth(value),

  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),

  bottom: (node, value) => node.setPosition(Edge.Bottom, value),
  end: (node, value) => node.setPosition(Edge.End, value),
  inset: (node, value) => node.setPosition(Edge.All, value),
  left: (node, value) => node.setPosition(Edge.Left, value),
  right: (node, value) => node.setPosition(Edge.Right, value),
  start: (node, value) => node.setPosition(Edge.Start, value),
  top: (node, value) => node.setPosition(Edge.Top, value),
};

const sides = {
  '': Edge.All,
  Bottom: Edge.Bottom,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  Top: Edge.Top,
  Vertical: Edge.Vertical,
};
for (const [side, edge] of Object.entries(sides)) {
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
}

export function setStyle(node: Node, style: ViewStyle | TextStyle) {
  for (const [name, value] of Object.entries(style)) {
    if (value != null) setters[name]?.(node, value as never);
  }
}
