import {type ComponentProps, useState} from 'react';
import {type MenuEntry, openSupport, TrackedMenu} from '@/shell/menu';
import {showRating} from '@/shell/rating';
import {ListingsHelp} from './ListingsHelp';

interface ListingsMenuProps extends Omit<ComponentProps<typeof TrackedMenu>, 'entries'> {
  /** Names the page in what the seller tells about it. */
  page: string;
  /** Without it the menu offers no tour. */
  startTutorial?: () => void;
  /** Of the help page. */
  helpTitle?: string;
  /** For a screen that opens the help page from other places, too. */
  onHelp?: () => void;
  /** The screen's own entries, which come first. */
  entries?: readonly MenuEntry[];
}

/** The menu in the bar of the screens about listings, with all that helps a seller there. */
export function ListingsMenu({
  page,
  startTutorial,
  helpTitle,
  onHelp,
  entries = [],
  ...menu
}: ListingsMenuProps) {
  const [isHelpOpen, setHelpOpen] = useState(false);

  const askForRating = () =>
    showRating({
      message: 'Please rate the new Listings experience',
      component: `${page}_Manual`,
      onEvent: event => menu.tracker.target(`Feedback_TDM_Rating_${event}`).click(),
    });

  const helpful: MenuEntry[] = [
    {label: 'Contact Support', target: 'Three_Dot_Menu_Contact_Support', onPress: openSupport},
    {label: 'Give Feedback', target: 'Three_Dot_Menu_Feedback', onPress: askForRating},
    {label: 'Help', target: 'Three_Dot_Menu_Help', onPress: onHelp ?? (() => setHelpOpen(true))},
  ];
  const tour = startTutorial && {
    label: 'Tutorial',
    target: 'Three_Dot_Menu_Feature_Guide',
    onPress: startTutorial,
  };

  return (
    <>
      <TrackedMenu {...menu} entries={[...entries, ...(tour ? [tour] : []), ...helpful]} />
      <ListingsHelp
        headerTitle={helpTitle}
        visible={isHelpOpen}
        onDismiss={() => setHelpOpen(false)}
      />
    </>
  );
}
