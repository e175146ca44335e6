import {type ComponentType} from 'react';
import {type IconProps} from '@/ui/icons';
import {PageMenu} from '@/ui/tabs';
import {type TutorialStep} from '@/ui/tutorial';

export interface MenuEntry {
  label: string;
  /** Reported when it is chosen. */
  target: string;
  onPress: () => void;
}

interface TrackedMenuProps {
  tracker: {target: (name: string) => {click(): void; show(): void; hide(): void}};
  /** What the menu itself is called in reports. */
  target?: string;
  entries: readonly MenuEntry[];
  MenuIcon?: ComponentType<IconProps>;
  tutorialStep?: TutorialStep;
}

/** The menu in a screen's bar. What the seller does with it is reported for the screen's page. */
export const TrackedMenu = ({
  tracker,
  target: name = 'Three_Dot_Menu',
  entries,
  MenuIcon,
  tutorialStep,
}: TrackedMenuProps) => (
  <PageMenu
    menu={entries}
    MenuIcon={MenuIcon}
    tutorialStep={tutorialStep}
    onShowMenu={() => tracker.target(name).show()}
    onHideMenu={() => tracker.target(name).hide()}
    onSelect={({target, onPress}) => {
      tracker.target(target).click();
      onPress();
    }}
  />
);
