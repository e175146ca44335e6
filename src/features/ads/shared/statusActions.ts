import {type PageTracker} from '@/runtime/analytics';
import {type ActionItem} from './Actions';
import {AbortIcon, type AdsIcon, BinIcon, PauseIcon, PenIcon, PlayIcon} from './icons';

/** What the server allows, by its own names: what that is called here, and its look. */
const known = {
  EDIT: {action: 'EDIT', Icon: PenIcon},
  USER_PAUSE: {action: 'PAUSE', Icon: PauseIcon},
  USER_RESUME: {action: 'RESUME', Icon: PlayIcon},
  ABORT: {action: 'ABORT', Icon: AbortIcon},
  DELETE: {action: 'DELETE', Icon: BinIcon},
} as const satisfies Record<string, {action: string; Icon: AdsIcon}>;

type AllowedAction = keyof typeof known;
type OfferedAction = (typeof known)[AllowedAction]['action'];

const isKnown = (name: string): name is AllowedAction => Object.hasOwn(known, name);

/** The buttons for what the server allows, in its order, as far as the page has handlers for them. */
export const statusActions = (
  allowed: readonly string[] | null | undefined,
  tracker: PageTracker,
  handlers: {[Action in OfferedAction]?: () => void},
): ActionItem[] =>
  (allowed ?? []).filter(isKnown).flatMap(name => {
    const {action, Icon} = known[name];
    const handle = handlers[action];
    if (!handle) return [];
    const onPress = () => {
      tracker.target(`Action_${action}`).click();
      handle();
    };
    return {Icon, label: action, onPress};
  });
