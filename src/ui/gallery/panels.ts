import type {ComponentType} from 'react';

interface Panel {
  title: string;
  load: () => Promise<ComponentType>;
}

/** What the gallery shows, by the name in its address. */
export const panels: Record<string, Panel> = {
  colours: {
    title: 'Colours and text',
    load: () => import('./panels/colours').then(({ColoursPanel}) => ColoursPanel),
  },
  icons: {title: 'Icons', load: () => import('./panels/icons').then(({IconsPanel}) => IconsPanel)},
  buttons: {
    title: 'Buttons',
    load: () => import('./panels/buttons').then(({ButtonsPanel}) => ButtonsPanel),
  },
  inputs: {
    title: 'Inputs',
    load: () => import('./panels/inputs').then(({InputsPanel}) => InputsPanel),
  },
  choices: {
    title: 'Choices',
    load: () => import('./panels/choices').then(({ChoicesPanel}) => ChoicesPanel),
  },
  chips: {
    title: 'Chips and badges',
    load: () => import('./panels/chips').then(({ChipsPanel}) => ChipsPanel),
  },
  cards: {title: 'Cards', load: () => import('./panels/cards').then(({CardsPanel}) => CardsPanel)},
  loading: {
    title: 'Loading',
    load: () => import('./panels/loading').then(({LoadingPanel}) => LoadingPanel),
  },
  page: {title: 'Page', load: () => import('./panels/page').then(({PagePanel}) => PagePanel)},
  overlays: {
    title: 'Dialogs and overlays',
    load: () => import('./panels/overlays').then(({OverlaysPanel}) => OverlaysPanel),
  },
  snackbars: {
    title: 'Snackbars',
    load: () => import('./panels/snackbars').then(({SnackbarsPanel}) => SnackbarsPanel),
  },
  tabs: {
    title: 'Tabs and menu',
    load: () => import('./panels/tabs').then(({TabsPanel}) => TabsPanel),
  },
};
