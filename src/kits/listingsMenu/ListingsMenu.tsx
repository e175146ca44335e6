import {type ComponentType, useState} from 'react';
import {appLink, openURL} from '@/runtime/links';
import {FeatureRating, onRatingsSelected} from '@/shell/rating';
import {type IconProps} from '@/ui/icons';
import {useHelperViews} from '@/ui/overlays';
import {PageMenu} from '@/ui/tabs';
import {type TutorialStep} from '@/ui/tutorial';
import {ListingsHelp} from './ListingsHelp';

interface MenuEntry {
  label: string;
  /** Reported when it is chosen. */
  target: string;
  onPress: () => void;
}

interface ListingsMenuProps {
  tracker: {target: (name: string) => {click(): void; show(): void; hide(): void}};
  /** Names the page in what the seller tells about it. */
  page: string;
  /** Without it the menu offers no tour. */
  startTutorial?: () => void;
  /** For a screen that opens the help page from other places, too. */
  onHelp?: () => void;
  /** The screen's own entries, which come first. */
  entries?: readonly MenuEntry[];
  MenuIcon?: ComponentType<IconProps>;
  tutorialStep?: TutorialStep;
}

/** The menu in the bar of the screens about listings, with all that helps a seller there. */
export function ListingsMenu({
  tracker,
  page,
  startTutorial,
  onHelp,
  entries = [],
  MenuIcon,
  tutorialStep,
}: ListingsMenuProps) {
  const [isHelpOpen, setHelpOpen] = useState(false);
  const {drawer} = useHelperViews();

  const askForRating = () => {
    const ignore = () => {
      tracker.target('Feedback_TDM_Rating_Ignored').click();
      drawer.hide();
    };
    drawer.show(
      <FeatureRating
        message="Please rate the new Listings experience"
        onRatingsSelected={rating => {
          tracker.target(`Feedback_TDM_Rating_${rating}`).click();
          onRatingsSelected(rating, drawer.show, drawer.hide, `${page}_Manual`);
        }}
        closeDrawer={ignore}
      />,
      {onDismiss: ignore},
    );
  };

  const menu: MenuEntry[] = [
    ...entries,
    ...(startTutorial
      ? [{label: 'Tutorial', target: 'Three_Dot_Menu_Feature_Guide', onPress: startTutorial}]
      : []),
    {
      label: 'Contact Support',
      target: 'Three_Dot_Menu_Contact_Support',
      onPress: () => openURL(appLink('support')),
    },
    {label: 'Give Feedback', target: 'Three_Dot_Menu_Feedback', onPress: askForRating},
    {label: 'Help', target: 'Three_Dot_Menu_Help', onPress: onHelp ?? (() => setHelpOpen(true))},
  ];

  return (
    <>
      <PageMenu
        menu={menu}
        MenuIcon={MenuIcon}
        tutorialStep={tutorialStep}
        onShowMenu={() => tracker.target('Three_Dot_Menu').show()}
        onHideMenu={() => tracker.target('Three_Dot_Menu').hide()}
        onSelect={({target, onPress}) => {
          tracker.target(target).click();
          onPress();
        }}
      />
      <ListingsHelp visible={isHelpOpen} onDismiss={() => setHelpOpen(false)} />
    </>
  );
}
