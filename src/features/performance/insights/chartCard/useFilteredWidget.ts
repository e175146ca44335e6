import {useState} from 'react';
import {useRequest} from '@/runtime/net';
import {useLatest} from '@/runtime/util';
import {alert} from '@/ui/overlays';
import {fetchWidget, type FilterValues, type InsightFilter, type InsightWidget} from '../requests';

const inForce = ({menu_filter, button_filter}: InsightWidget): FilterValues =>
  Object.fromEntries(
    [menu_filter, button_filter].flatMap(filter =>
      filter?.query_param_key ? [[filter.query_param_key, filter.default_filter_key]] : [],
    ),
  );

/** A widget that is asked for again whenever the seller chooses another filter. */
export function useFilteredWidget(initial: InsightWidget) {
  const [{data}, {fetch}] = useRequest(fetchWidget, {}, {data: initial});
  const widget = data ?? initial;
  const path = widget.endpoint?.path;
  // What the server has not answered yet: quick choices in both filters all count.
  const [asked, setAsked] = useState<FilterValues>({});

  // A choice may have been under way, in a drawer, while an answer came.
  const latest = useLatest({widget, asked});

  const choose = async (path: string, key: string, value: string) => {
    const {widget, asked} = latest.current;
    const choices = value ? {...asked, [key]: value} : asked;
    setAsked(choices);
    const {error} = await fetch(path, {...inForce(widget), ...choices});
    if (error === 'CANCELLED') return;
    setAsked({});
    if (error) void alert('Error applying filter');
  };

  const controlOf = ({query_param_key, default_filter_key, options}: InsightFilter) => {
    const key = query_param_key ?? '';
    return {
      options: options ?? [],
      chosen: asked[key] ?? default_filter_key,
      isBusy: key in asked,
      /** Missing where a choice could change nothing. */
      onChoose:
        path && key && options?.length
          ? (value: string) => void choose(path, key, value)
          : undefined,
    };
  };
  return {widget, controlOf};
}

export type FilterControl = ReturnType<ReturnType<typeof useFilteredWidget>['controlOf']>;
