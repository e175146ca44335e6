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
    // A part of another screen has no route.
    const {route} = props as Partial<ScreenProps<never>>;
    const params = useMemo(() => withoutSlips(route?.params), [route?.params]);
    const own = {...props, ...(route && {route: {...route, params}})} as ScreenProps<never>;
    return <LazyScreen load={load} {...own} />;
  };
}

/** One component a row, made once: a navigator mounts a screen anew when its component changes. */
export function screenOf(row: Row): ComponentType<object> {
  const screen = screens.get(row) ?? make(row);
  screens.set(row, screen);
  return screen;
}
