import {type ComponentProps, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {type PageTracker} from '@/runtime/analytics';
import {openSupport, TrackedMenu} from '@/shell/menu';
import {showRating} from '@/shell/rating';
import {ModalWithWebView} from '@/shell/webview';
import {HelpCenterIcon, InfoIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {buyerQnsHelpHtml} from './buyerQnsHelpHtml';

interface QuestionsPageProps extends Omit<ComponentProps<typeof TitledPage>, 'actions' | 'style'> {
  tracker: PageTracker;
  startTutorial: () => void;
  /** Names the screen in what the seller writes about it. */
  feedbackName: string;
}

/** The frame of the screens about buyers' questions, with their help and their menu. */
export function QuestionsPage({tracker, startTutorial, feedbackName, ...page}: QuestionsPageProps) {
  const hasBottomTabs = useHasBottomTabs();
  const [isHelpOpen, setHelpOpen] = useState(false);
  const showHelp = (isOpen: boolean) => {
    const help = tracker.target('Help');
    if (isOpen) help.show();
    else help.hide();
    setHelpOpen(isOpen);
  };
  const askForRating = () =>
    showRating({
      message: 'Please rate the new Buyer Questions experience',
      component: feedbackName,
      category: 'BuyerQns',
      onEvent: event => tracker.target(`TDM_Feedback_${event}`).click(),
    });
  const entries = [
    {label: 'Tutorial', target: 'TDM_Tutorial', onPress: startTutorial},
    {label: 'Feedback', target: 'TDM_Feedback', onPress: askForRating},
    {label: 'Contact Support', target: 'TDM_Contact Support', onPress: openSupport},
  ];
  const actions = (
    <>
      <Page.NavbarIcon
        accessibilityLabel="Help"
        Icon={hasBottomTabs ? InfoIcon : HelpCenterIcon}
        onPress={() => showHelp(true)}
      />
      <TrackedMenu tracker={tracker} target="TDM" entries={entries} />
    </>
  );
  return (
    <>
      <TitledPage {...page} actions={actions} style={styles.body} />
      <ModalWithWebView
        headerTitle="Buyer Questions Help"
        visible={isHelpOpen}
        source={{html: buyerQnsHelpHtml}}
        onDismiss={() => showHelp(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({body: {backgroundColor: OvColors.White}});
