import {type Seller} from '../Seller';
import {buttonsAreFree} from './buttonsAreFree';

/** What the seller does next: a text presses what is called so. */
export type Step = string | ((seller: Seller) => Promise<unknown>);

const types =
  (text: string, into: string): Step =>
  seller =>
    seller.types(text, {into});

/** What shows only once something is pressed: by panel and by the name of its picture. */
export const scenes: Record<string, Record<string, Step[]>> = {
  buttons: {
    pressed: [
      async ({page}) => {
        await page.getByText('Dispatch 24 orders').hover();
        await page.mouse.down();
      },
    ],
  },
  inputs: {focused: ['Filled title'], description: ['About Stock']},
  // The keyboard has left the dialog before the second picture.
  page: {error: ['Fail'], 'error-read': []},
  overlays: {
    confirm: ['Confirm'],
    error: ['Error'],
    'server-error': ['Server error'],
    'short-drawer': ['Short drawer'],
    'high-drawer': ['High drawer'],
    'value-picker': ['Value picker'],
    centre: ['Centre'],
    top: ['Top'],
    'modal-page': ['Modal page'],
    'told-in-dialog': ['Told in a dialog', buttonsAreFree],
    'told-in-drawer': ['in a drawer', buttonsAreFree],
    'told-on-page': ['on a page', buttonsAreFree],
    alert: ['Alert'],
    toast: ['Toast'],
    'popup-below': ['Popup below its anchor'],
    'popup-above': ['Popup above its anchor'],
  },
  tabs: {menu: ['More options']},
  select: {
    one: ['Choose a city'],
    several: ['Agra, Bengaluru, Chennai, Delhi, Guwahati, Hyderabad, Jaipur, Kochi'],
    searchable: ['Delhi'],
    'nothing-found': ['Delhi', types('Surat', 'Search...')],
    'form-one': ['SINGLE_SELECT, 4 options'],
    'form-several': ['MULTI_SELECT, 12 options'],
  },
  dates: {
    drawer: ['Invoice date, 4 Mar 2026'],
    period: ['Period'],
  },
  tour: {
    first: ['Start the tour'],
    middle: ['Start the tour', 'Next'],
    last: ['Start the tour', 'Next', 'Next'],
  },
  forms: {
    mistakes: ['Start'],
    sending: [types('Holi sale', 'Name'), types('500', 'Daily budget'), 'Start'],
  },
};
