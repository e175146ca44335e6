import {type PageTracker} from '@/runtime/analytics';
import {type ActionItem} from './Actions';
import {AbortIcon, type AdsIcon, BinIcon, PauseIcon, PenIcon, PlayIcon} from './icons';
import {type StatusAction} from './toggle';

type OfferedAction = StatusAction | 'EDIT';

/** What the server allows, by its own names: what that is called here, and its look. */
const known: Partial<Record<string, {action: OfferedAction; Icon: AdsIcon}>> = {
  EDIT: {action: 'EDIT', Icon: PenIcon},
  USER_PAUSE: {action: 'PAUSE', Icon: PauseIcon},
  USER_RESUME: {action: 'RESUME', Icon: PlayIcon},
  ABORT: {action: 'ABORT', Icon: AbortIcon},
  DELETE: {action: 'DELETE', Icon: BinIcon},
};

/** The buttons for what the server allows, in its order, as far as the page has handlers for them. */
export const statusActions = (
  allowed: readonly string[] | null | undefined,
  tracker: PageTracker,
  handlers: {[Action in OfferedAction]?: () => void},
): ActionItem[] =>
  (allowed ?? []).flatMap(name => {
    const offered = known[name];
    const handle = offered && handlers[offered.action];
    if (!handle) return [];
    const {action, Icon} = offered;
    const onPress = () => {
      tracker.target(`Action_${action}`).click();
      handle();
    };
    return {Icon, label: action, onPress};
  });
