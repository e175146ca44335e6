import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {type ChartGraph} from '@/ui/charts';

type InsightFilterOption = Optional<{display_name: string; query_param_value: string}>;

export type InsightFilter = Optional<{
  query_param_key: string;
  /** The value of the option in force. */
  default_filter_key: string;
  options: InsightFilterOption[];
}>;

type Insight = Optional<{title: string; description: string; action_link: string}>;

export type InsightCardRecord = Optional<{
  title: string;
  sub_title: string;
  image_url: string;
  primary_callout: string | number;
  secondary_callout: string | number;
  attributes: (Optional<{key: string; value: string | number}> | null)[];
  action_link: string;
  actions: (Optional<{action_text: string; action_link: string}> | null)[];
}>;

export type InsightAlert = Optional<{
  /** "INFO", "WARNING" or "CRITICAL". */
  widget_state: string;
  heading: string;
  label: string;
  icon_url: string;
  title: string;
  description: string;
  action_link: string;
}>;

export type Rating = Optional<{name: string; count: number}>;

/** A part of an insight page. Which fields it has follows from its type. */
export type InsightWidget = Optional<{
  widget_type: string;
  title: string;
  sub_title: string;
  label: string;
  image_url: string;
  primary_callout: string;
  secondary_callout: string;
  ternary_callout: string;
  insights: Insight[];
  cards: InsightCardRecord[];
  /** How many cards show at first. */
  visible_count: number;
  alerts: InsightAlert[];
  menu_filter: InsightFilter;
  button_filter: InsightFilter;
  graph: ChartGraph;
  ratings: Rating[];
  action: Optional<{action_label: string; action_link: string}>;
  /** Where the widget is asked for again with other filters. */
  endpoint: Optional<{path: string}>;
}>;

type InsightPage = Optional<{
  page_title: string;
  containers: (Optional<{widgets: (InsightWidget | null)[]}> | null)[];
}>;

/** `widget` names the page; all else that its link says goes along. */
export const fetchInsightPage = ({widget, ...query}: {widget: string}) =>
  MakeRequest<InsightPage>({path: apiPath`metrics/detail/${widget}`, params: query});

/** Values by their query parameters. */
export type FilterValues = Record<string, string | null | undefined>;

export const fetchWidget = (path: string, filters: FilterValues) =>
  MakeRequest<InsightWidget>({path, params: filters});
