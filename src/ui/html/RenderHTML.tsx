/*
 * Draws the blocks that `readHtml` finds as native texts and views. `RenderHTML` parses the text
 * and gives the blocks to `Blocks`, which sets the space above each and leaves the drawing to
 * `HtmlBlock`. List items and table cells hold blocks themselves, so `List` and `Table` go back to
 * `Blocks`, as deep as the mark-up is nested. A press on a run with an `href` goes to `openURL`.
 */
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {openURL} from '@/runtime/links';
import {DividerComponent} from '../display/dividers';
import {Flex, Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {HtmlPicture} from './HtmlPicture';
import {type Block, type Cell, readHtml, type Run} from './readHtml';

/**
 * The outer `Text` makes the runs flow as one paragraph, to be selected as a whole; the inner ones
 * carry look and link. An `href` is there only when `readHtml` found its scheme fit to open.
 */
const Line = ({runs}: {runs: Run[]}) => (
  <Text selectable>
    {runs.map(({text, look, href}, index) => (
      <Text
        key={index}
        role={href ? 'link' : undefined}
        style={[look, href ? styles.link : null]}
        onPress={href ? () => openURL(href) : undefined}>
        {text}
      </Text>
    ))}
  </Text>
);

const List = ({items, numbered}: {items: Block[][]; numbered: boolean}) =>
  items.map((item, index) => (
    <Row key={index} align="flex-start" spacing={8}>
      <Text>{numbered ? `${index + 1}.` : '•'}</Text>
      <Flex>
        <Blocks blocks={item} />
      </Flex>
    </Row>
  ));

/** Wider than the screen, it scrolls sideways. */
function Table({rows}: {rows: Cell[][]}) {
  // The widest cell of each column, over all rows: [36, 10] and [120, 12] give [120, 12]. Rows may
  // differ in length, hence the `?? 0` for a column not met before.
  const widths = rows.reduce<number[]>((widest, row) => {
    row.forEach(({width}, column) => (widest[column] = Math.max(widest[column] ?? 0, width)));
    return widest;
  }, []);
  // Cell widths are reckoned for text at its normal size. At a font scale of 1.5 a column of 120
  // becomes 180, so that larger letters still fit.
  const {fontScale} = useWindowDimensions();
  return (
    <ScrollView horizontal>
      <View>
        {rows.map((row, index) => (
          <Row key={index} align="stretch" style={styles.row}>
            {row.map(({blocks, isHeading}, column) => (
              <View
                key={column}
                style={[
                  styles.cell,
                  {width: widths[column] * fontScale},
                  isHeading && styles.heading,
                  column === widths.length - 1 && styles.lastCell,
                ]}>
                <Blocks blocks={blocks} />
              </View>
            ))}
          </Row>
        ))}
      </View>
    </ScrollView>
  );
}

/** One block of a text with mark-up, as `readHtml` finds it. */
export function HtmlBlock({block}: {block: Block}) {
  // There is no default, so a new kind of block needs a case here. `apart` is not looked at:
  // whoever uses `HtmlBlock` alone sets the space above it.
  switch (block.kind) {
    case 'text':
      return <Line runs={block.runs} />;
    case 'list':
      return <List {...block} />;
    case 'table':
      return <Table rows={block.rows} />;
    case 'picture':
      return <HtmlPicture url={block.url} name={block.name} />;
    case 'rule':
      return <DividerComponent />;
  }
}

/**
 * `List` and `Table` stand above this constant and still may use it, since they run only when
 * something renders.
 */
const Blocks = ({blocks}: {blocks: Block[]}) =>
  blocks.map((block, index) => (
    <View key={index} style={block.apart && styles.apart}>
      <HtmlBlock block={block} />
    </View>
  ));

interface RenderHTMLProps {
  /**
   * Null, undefined and an empty text render nothing, not even the outer view with its `style`.
   */
  html?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** A text with mark-up, as the server sends messages and terms, in native texts and views. */
export const RenderHTML = ({html, style}: RenderHTMLProps) =>
  html ? (
    <View style={style}>
      <Blocks blocks={readHtml(html)} />
    </View>
  ) : null;

/**
 * Padding and border come on top of a cell's width: a column of 120 takes 120 + 8 + 1 = 129, the
 * last one, without its border, 128.
 */
const styles = StyleSheet.create({
  link: {color: OvColors.Blue, textDecorationLine: 'underline'},
  apart: {marginTop: 8},
  row: {borderBottomWidth: 1, borderBottomColor: OvColors.Gray1},
  cell: {
    // Its width is that of the text.
    boxSizing: 'content-box',
    padding: 4,
    borderRightWidth: 1,
    borderRightColor: OvColors.Gray1,
  },
  lastCell: {borderRightWidth: 0},
  heading: {borderBottomWidth: 1, borderBottomColor: OvColors.Gray4},
});
