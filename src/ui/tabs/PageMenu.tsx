import type {ComponentType} from 'react';
import type {IconProps} from '../icons/createIcon';
import {MoreVerticalIcon} from '../icons/glyphs';
import {AnchoredMenu, type MenuItem} from '../overlays/AnchoredMenu';
import {PageNavbarIcon} from '../page/PageNavbar';
import type {TutorialStep} from '../tutorial/tour';
import {TutorialView} from '../tutorial/TutorialView';

interface PageMenuProps<Item extends MenuItem> {
  menu: readonly Item[];
  /** What the menu is for, where its icon alone says it. */
  label?: string;
  onSelect: (item: Item) => void;
  onShowMenu?: () => void;
  /** An item was pressed; not called when the seller leaves the menu without a choice. */
  onHideMenu?: () => void;
  MenuIcon?: ComponentType<IconProps>;
  tutorialStep?: TutorialStep;
}

/** The navbar's menu of further actions. */
export function PageMenu<Item extends MenuItem>({
  menu,
  label = 'More options',
  onSelect,
  onShowMenu,
  onHideMenu,
  MenuIcon = MoreVerticalIcon,
  tutorialStep,
}: PageMenuProps<Item>) {
  const anchoredMenu = (
    <AnchoredMenu
      items={menu}
      onSelect={onSelect}
      onClose={onHideMenu}
      renderButton={open => (
        <PageNavbarIcon
          accessibilityLabel={label}
          Icon={MenuIcon}
          onPress={() => {
            onShowMenu?.();
            open();
          }}
        />
      )}
    />
  );
  return tutorialStep ? (
    <TutorialView {...tutorialStep}>{anchoredMenu}</TutorialView>
  ) : (
    anchoredMenu
  );
}
