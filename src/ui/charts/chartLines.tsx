import {line, symbol, symbolsFill} from 'd3-shape';
import {G, Line, Path, Svg} from 'react-native-svg';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {type ChartAxis, type NamedValue, pointsOf, valuesOf} from './graph';
import {fiveTickDomain} from './scales';

const colours = ['#6EB1E3', '#F86D72', '#854987', '#3F3F3F', '#FB641B'];
export const lineColours = {left: colours, right: [...colours].reverse()};

const dashes: Record<string, string | undefined> = {dotted: '2 3', dot_dash: '6 3 2 3'};

/** Drawn at a line's points: where colours don't tell the lines apart, these do. */
const marks = symbolsFill.map(shape => symbol(shape, 30)() ?? undefined);

/** A value axis with its lines. `before` of them stand on another axis. */
export function readAxis(axis: ChartAxis, colours: readonly string[], before = 0) {
  const series = axis.charts ?? [];
  return {
    unit: axis.unit,
    domain: fiveTickDomain(valuesOf(series)),
    lines: series.map((one, index) => ({
      points: pointsOf(one),
      legend: one.legend,
      unit: axis.unit,
      look: {
        stroke: colours[index % colours.length],
        strokeDasharray: dashes[one.line_type?.toLowerCase() ?? ''] ?? '6 3',
        mark: marks[(before + index) % marks.length],
      },
    })),
  };
}

type ChartLine = ReturnType<typeof readAxis>['lines'][number];
type Place = [x: number, y: number];

interface DrawnLineProps extends Pick<ChartLine, 'points' | 'look'> {
  /** Nothing for a category that the chart does not have: there the line has a gap. */
  xOf: (name: string) => number | undefined;
  yOf: (value: number) => number;
  /** Every so many points have a mark. */
  offset: number;
}

export function DrawnLine({points, look: {mark, ...pen}, xOf, yOf, offset}: DrawnLineProps) {
  const places = points.map(({name, value}: NamedValue): Place | null => {
    const x = xOf(name);
    return x === undefined || value === undefined ? null : [x, yOf(value)];
  });
  const path = line<Place | null>().defined(place => place !== null)(places);
  return (
    <G>
      <Path d={path ?? undefined} {...pen} strokeWidth={2} fill="none" />
      {places.map((place, index) =>
        place && index % offset === 0 ? (
          <Path
            key={index}
            d={mark}
            fill={pen.stroke}
            transform={`translate(${place.join(' ')})`}
          />
        ) : null,
      )}
    </G>
  );
}

/** Which line is which. */
export const Legend = ({legend, look: {mark, ...pen}}: Pick<ChartLine, 'legend' | 'look'>) => (
  <Row>
    <Svg width={30} height={10} aria-hidden>
      <Line x1={0} y1={5} x2={25} y2={5} {...pen} strokeWidth={2} />
      <Path d={mark} fill={pen.stroke} transform="translate(12.5 5)" />
    </Svg>
    <Text style={{flex: 1}}>{legend}</Text>
  </Row>
);
