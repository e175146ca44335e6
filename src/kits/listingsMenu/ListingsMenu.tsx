import {type ComponentProps, useState} from 'react';
import {type MenuEntry, openSupport, TrackedMenu} from '@/shell/menu';
import {showRating} from '@/shell/rating';
import {ListingsHelp} from './ListingsHelp';

const usualTargets = {
  support: 'Three_Dot_Menu_Contact_Support',
  feedback: 'Three_Dot_Menu_Feedback',
  help: 'Three_Dot_Menu_Help',
  /** Of a number of stars, or "Ignored". */
  rating: (event: string) => `Feedback_TDM_Rating_${event}`,
};

interface ListingsMenuProps extends Omit<ComponentProps<typeof TrackedMenu>, 'entries'> {
  /** What the seller's opinion of the page is filed under. */
  feedbackName: string;
  /** What reports call the entries. */
  targets?: typeof usualTargets;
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
  feedbackName,
  targets = usualTargets,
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
      component: feedbackName,
      onEvent: event => menu.tracker.target(targets.rating(event)).click(),
    });

  const helpful: MenuEntry[] = [
    {label: 'Contact Support', target: targets.support, onPress: openSupport},
    {label: 'Give Feedback', target: targets.feedback, onPress: askForRating},
    {label: 'Help', target: targets.help, onPress: onHelp ?? (() => setHelpOpen(true))},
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
