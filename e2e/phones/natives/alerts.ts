/*
 * Turns both kinds of native dialog into one call of the screen: a title and, by the name of each
 * button, what pressing it does. A press then answers the app as that dialog's caller expects,
 * with an id for one and an action and a key for the other.
 */
import {type RunningApp} from '../RunningApp';
import {constants, type Modules} from './modules';

const CLICKED = 'buttonClicked';
const keys = {buttonPositive: -1, buttonNegative: -2};

type Android = Record<'title' | keyof typeof keys, string>;

/** What the phone itself asks, above the app. */
export const alerts = ({screen}: RunningApp): Modules => ({
  AlertManager: {
    alertWithArgs(
      {title, buttons}: {title: string; buttons: Record<string, string>[]},
      tell: (id: string) => void,
    ) {
      // Buttons come as id and name, so [{'0': 'Cancel'}, {'1': 'OK'}] puts up Cancel, which tells
      // '0', and OK, which tells '1'.
      const named = buttons.flatMap(button => Object.entries(button));
      screen.say(title, Object.fromEntries(named.map(([id, name]) => [name, () => tell(id)])));
    },
  },
  DialogManagerAndroid: {
    ...constants({buttonClicked: CLICKED, ...keys}),
    showAlert(
      {title, buttonPositive, buttonNegative}: Android,
      _fail: unknown,
      tell: (action: string, key: number) => void,
    ) {
      screen.say(title, {
        [buttonNegative]: () => tell(CLICKED, keys.buttonNegative),
        [buttonPositive]: () => tell(CLICKED, keys.buttonPositive),
      });
    },
  },
});
