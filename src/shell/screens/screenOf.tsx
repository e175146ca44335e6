import {type ComponentType, useMemo} from 'react';
import {type ScreenProps, type ScreenRow} from '@/routes';
import {withoutSlips} from '../navigation';
import {ComingScreen} from './ComingScreen';
import {LazyScreen} from './LazyScreen';

type Row = Pick<ScreenRow, 'title' | 'load'>;

const screens = new WeakMap<Row, ComponentType<object>>();

function make({title, load}: Row): ComponentType<object> {
  if (!load) return () => <ComingScreen title={title} />;
  // The parameters are the row's own affair: whoever opens the screen was held to them.
  return function OpenScreen(props) {
    const {route} = props as ScreenProps<never>;
    const params = useMemo(() => withoutSlips(route.params), [route.params]);
    return <LazyScreen load={load} {...props} route={{...route, params}} />;
  };
}

/** One component a row, made once: a navigator mounts a screen anew when its component changes. */
export function screenOf(row: Row): ComponentType<object> {
  const screen = screens.get(row) ?? make(row);
  screens.set(row, screen);
  return screen;
}
