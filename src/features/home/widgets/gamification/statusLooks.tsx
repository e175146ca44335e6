import {type ReactNode} from 'react';
import {type ViewStyle} from 'react-native';
import {counted, portalImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {type Theme} from '@/ui/theme';
import {FilledCircularProgress} from './FilledCircularProgress';
import {type Challenge} from './requests.types';

interface StatusLook {
  box?: ViewStyle;
  icon?: ReactNode;
  text?: string | null;
  textColour?: string;
  /** Of the badge and the reward, where they are out of reach. */
  lost?: {tint: string; text: string};
}

const icon = (file: string) => (
  <ImageIcon source={{uri: portalImage(file)}} width={18} height={18} />
);

const lengthOf = ({takes}: Challenge) => {
  const days = parseInt(takes ?? '', 10);
  return days ? ` (Takes ${counted(days, 'day')})` : '';
};

type Looks = Record<string, (challenge: Challenge) => StatusLook>;

/** By the server's names for how far the seller is. */
export const statusLooks = ({border, container, core, input, svgIcon, text}: Theme): Looks => {
  const open = {backgroundColor: container.selectedBackground};
  return {
    NEW: challenge => ({
      box: open,
      icon: icon('rocket_launch.png'),
      text: challenge.tasks && `Complete ${challenge.tasks.total} tasks${lengthOf(challenge)}`,
    }),
    IN_PROGRESS: ({tasks}) => ({
      box: open,
      icon: tasks && (
        <FilledCircularProgress
          progress={tasks.completed / tasks.total}
          size={18}
          color={input.primary}
        />
      ),
      text: tasks && `${tasks.completed} / ${tasks.total} Completed`,
    }),
    CLOSED: () => ({
      box: {backgroundColor: core.success},
      icon: icon('check_circle.png'),
      text: 'All tasks are complete',
    }),
    STALE: () => ({
      box: {backgroundColor: core.white, borderWidth: 1, borderColor: border.viewContainerBorder},
      icon: icon('error_2x.png'),
      text: 'Challenge Expired',
      textColour: text.error,
      lost: {tint: svgIcon.content.medium, text: text.semiDark},
    }),
  };
};
