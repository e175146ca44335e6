/*
 * Maps the name of each gallery panel to its title and a loader. The loaders wrap a dynamic import
 * in a function, so a panel's module is asked for when load is called, not when this table is
 * read. The gallery makes a lazy component of each entry and matches its key against the address.
 * The order counts: the first entry opens when the address names no panel, and the chips are
 * handed over in the same order.
 */
import type {ComponentType} from 'react';

/**
 * The gallery takes the first export of the loaded module whatever its name, so a second export
 * could be drawn instead.
 */
interface Panel {
  title: string;
  /** The file exports its panel and nothing else. */
  load: () => Promise<Record<string, ComponentType>>;
}

/** What the gallery shows, by the name in its address. */
export const panels: Record<string, Panel> = {
  colours: {title: 'Colours and text', load: () => import('./panels/colours')},
  layout: {title: 'Layout', load: () => import('./panels/layout')},
  icons: {title: 'Icons', load: () => import('./panels/icons')},
  buttons: {title: 'Buttons', load: () => import('./panels/buttons')},
  inputs: {title: 'Inputs', load: () => import('./panels/inputs')},
  choices: {title: 'Choices', load: () => import('./panels/choices')},
  chips: {title: 'Chips and badges', load: () => import('./panels/chips')},
  cards: {title: 'Cards', load: () => import('./panels/cards')},
  loading: {title: 'Loading', load: () => import('./panels/loading')},
  charts: {title: 'Charts', load: () => import('./panels/charts')},
  page: {title: 'Page', load: () => import('./panels/page')},
  overlays: {title: 'Dialogs and overlays', load: () => import('./panels/overlays')},
  snackbars: {title: 'Snackbars', load: () => import('./panels/snackbars')},
  tabs: {title: 'Tabs and menu', load: () => import('./panels/tabs')},
  select: {title: 'Select', load: () => import('./panels/select')},
  dates: {title: 'Dates', load: () => import('./panels/dates')},
  lists: {title: 'Lists', load: () => import('./panels/lists')},
  longList: {title: 'Long list', load: () => import('./panels/longList')},
  tour: {title: 'Tour', load: () => import('./panels/tour')},
  thumbnails: {title: 'Thumbnails', load: () => import('./panels/thumbnails')},
  html: {title: 'Texts with mark-up', load: () => import('./panels/html')},
  files: {title: 'Files', load: () => import('./panels/files')},
  forms: {title: 'Forms', load: () => import('./panels/forms')},
};
