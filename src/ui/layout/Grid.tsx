import {Children, cloneElement, isValidElement, type ReactElement, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Row, type RowProps} from './Row';

/** One number for both directions, or the vertical and the horizontal one. */
type Gaps = number | [vertical: number, horizontal: number];

const inBothDirections = (gaps: Gaps) => (typeof gaps === 'number' ? [gaps, gaps] : gaps);

interface GridProps extends Omit<RowProps, 'spacing'> {
  cols?: number;
  spacing?: Gaps;
  /** The padding around the cells. */
  containerSpacing?: Gaps;
}

/** Equal cells in rows of `cols`. They appear once the grid knows its own width. */
export function Grid({
  cols = 2,
  spacing = 12,
  containerSpacing = spacing,
  children,
  style,
  ...rest
}: GridProps) {
  const [gridWidth, setGridWidth] = useState<number>();
  const [verticalGap, horizontalGap] = inBothDirections(spacing);
  const [paddingVertical, paddingHorizontal] = inBothDirections(containerSpacing);

  const cellsIn = (available: number) => {
    // The last term keeps rounding on any screen from pushing a cell onto the next line.
    const taken = 2 * paddingHorizontal + (cols - 1) * horizontalGap + (2 * cols + 2);
    const width = Math.floor((available - taken) / cols);
    return Children.map(children, (child, position) => {
      if (!isValidElement(child)) return child;
      const cell = child as ReactElement<{style?: StyleProp<ViewStyle>}>;
      const place: ViewStyle = {
        width,
        marginTop: position < cols ? 0 : verticalGap,
        marginRight: position % cols === cols - 1 ? 0 : horizontalGap,
        marginBottom: 0,
        marginLeft: 0,
      };
      return cloneElement(cell, {style: [cell.props.style, place]});
    });
  };

  return (
    <Row
      justify="flex-start"
      align="flex-start"
      wrap="wrap"
      {...rest}
      style={[{paddingVertical, paddingHorizontal}, style]}
      onLayout={({nativeEvent}) => setGridWidth(nativeEvent.layout.width)}>
      {gridWidth !== undefined && cellsIn(gridWidth)}
    </Row>
  );
}
