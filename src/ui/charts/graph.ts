import {type Optional} from '@/runtime/net';

export type ChartPoint = Optional<{
  /** The category: a day, a product, a reason. */
  label: string;
  data: number;
}>;

export type ChartSeries = Optional<{
  legend: string;
  /** "dashed", "dotted" or "dot_dash", in any case. */
  line_type: string;
  chart_data: ChartPoint[];
}>;

export type ChartAxis = Optional<{unit: string; charts: ChartSeries[]}>;

/** A chart as the server describes it. */
export type ChartGraph = Optional<{
  graph_type: string;
  yleft: ChartAxis;
  /** Of line charts alone. */
  yright: ChartAxis;
  /** With an `offset` only every so many categories are named. */
  x: Optional<{offset: number; unit: string}>;
  description: string;
}>;

export interface NamedValue {
  name: string;
  /** Missing: the server has none for this category. */
  value?: number;
}

/** The points of a series; one without a name goes by its place. */
export const pointsOf = (series: ChartSeries | undefined): NamedValue[] =>
  (series?.chart_data ?? []).map(({label, data}, index) => ({
    name: label || String(index),
    // Phones refuse to draw, and end the app, at anything else.
    value: typeof data === 'number' && Number.isFinite(data) ? data : undefined,
  }));

/** All that an axis has to make room for. */
export const valuesOf = (series: readonly ChartSeries[]): number[] =>
  series.flatMap(pointsOf).flatMap(({value}) => value ?? []);
