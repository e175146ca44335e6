import {type ComponentType} from 'react';
import {type ScreenProps, type ScreenRow} from '@/routes';
import {ComingScreen} from './ComingScreen';
import {LazyScreen} from './LazyScreen';

type Row = Pick<ScreenRow, 'title' | 'load'>;

const screens = new WeakMap<Row, ComponentType<object>>();

function make({title, load}: Row): ComponentType<object> {
  if (!load) return () => <ComingScreen title={title} />;
  // The parameters are the row's own affair: whoever opens the screen was held to them.
  return props => <LazyScreen load={load} {...(props as ScreenProps<never>)} />;
}

/** One component a row, made once: a navigator mounts a screen anew when its component changes. */
export function screenOf(row: Row): ComponentType<object> {
  const screen = screens.get(row) ?? make(row);
  screens.set(row, screen);
  return screen;
}
