import {type ComponentType, useMemo} from 'react';
import {type ScreenProps, type ScreenRow} from '@/routes';
import {withoutSlips} from '../navigation';
import {LazyScreen} from './LazyScreen';

type Load = ScreenRow['load'];

const screens = new WeakMap<Load, ComponentType<object>>();

function make(load: Load): ComponentType<object> {
  // The parameters are the row's own affair: whoever opens the screen was held to them.
  return function OpenScreen(props) {
    // A part of another screen has no route.
    const {route} = props as Partial<ScreenProps<never>>;
    const params = useMemo(() => withoutSlips(route?.params), [route?.params]);
    const own = {...props, ...(route && {route: {...route, params}})} as ScreenProps<never>;
    return <LazyScreen load={load} {...own} />;
  };
}

/** One component a screen, made once: a navigator mounts it anew when its component changes. */
export function screenOf(load: Load): ComponentType<object> {
  const screen = screens.get(load) ?? make(load);
  screens.set(load, screen);
  return screen;
}
