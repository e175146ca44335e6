/*
 * Renders whole charts under a theme and checks what comes out: the labels for a screen reader,
 * the commands of the line paths, the absence of broken numbers, and the text that replaces a
 * chart that can't be drawn.
 */
import {render, screen} from '@testing-library/react-native';
import {Path} from 'react-native-svg';
import {orvantaTheme} from '../theme/themes';
import {ThemeProvider} from '../theme/ThemeProvider';
import {Chart} from './Chart';
import {type ChartGraph} from './graph';

const draw = (graph: ChartGraph) =>
  render(
    <ThemeProvider theme={orvantaTheme}>
      <Chart graph={graph} width={344} height={250} />
    </ThemeProvider>,
  );

/**
 * The cast lets a test pass null, text or objects where the type promises numbers, as a server
 * might send them.
 */
const series = (legend: string, data: Record<string, unknown>) => ({
  legend,
  chart_data: Object.entries(data).map(([label, data]) => ({label, data: data as number})),
});

// Null is left out while 0 is spoken, and a series without a unit ends at its number.
test('a screen reader hears what stands above each category', () => {
  draw({
    graph_type: 'LINE',
    yleft: {unit: 'visits', charts: [series('Now', {Mon: 1200, Tue: null, Wed: 0})]},
    yright: {charts: [series('Orders', {Tue: 4, Wed: 5})]},
  });
  const spoken = screen.getAllByRole('img').map(one => one.props['aria-label']);
  expect(spoken).toEqual(['Mon: Now 1,200 visits', 'Tue: Orders 4', 'Wed: Now 0 visits, Orders 5']);
});

test('a line has a gap where the axis lacks its category', () => {
  draw({
    graph_type: 'LINE',
    yleft: {
      charts: [series('Now', {Mon: 1, Tue: 2, Wed: 3}), series('Before', {Mon: 1, Sun: 9, Wed: 3})],
    },
  });
  // Lines alone have the fill "none"; the marks on them and in the legends are filled paths. In
  // the second line Sun has no place, so Mon and Wed each begin a piece of their own: "MM".
  const lines = screen
    .UNSAFE_getAllByType(Path)
    .filter(({props}) => props.fill === 'none')
    .map(({props}) => props.d.match(/[ML]/g).join(''));
  expect(lines).toEqual(['MLL', 'MM']);
});

test.each(['LINE', 'BAR', 'PIE'])('%s: a value that is no number is missing', graph_type => {
  draw({graph_type, yleft: {charts: [series('Now', {Mon: 1, Tue: 'N/A', Wed: {}, Thu: 1e999})]}});
  // JSON would write NaN and Infinity as null and so hide them; the replacer turns them into text
  // that the pattern can find.
  const drawn = JSON.stringify(screen.toJSON(), (_name, value) =>
    typeof value === 'number' && !Number.isFinite(value) ? 'NaN' : value,
  );
  expect(drawn).not.toMatch(/NaN|Infinity|N\/A/);
});

test.each<[string, ChartGraph]>([
  ['an unknown kind', {graph_type: 'MAP', yleft: {charts: [series('', {Mon: 1})]}}],
  ['no points', {graph_type: 'BAR', yleft: {charts: []}}],
  ['no axis', {graph_type: 'PIE', yleft: null}],
])('%s: no chart, but a word', (_name, graph) => {
  draw(graph);
  expect(screen.getByText('Chart not available')).toBeOnTheScreen();
});
