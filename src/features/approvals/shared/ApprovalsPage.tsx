import {type ComponentProps, useState} from 'react';
import {ModalWithWebView} from '@/shell/webview';
import {type PageTracker} from '@/runtime/analytics';
import {InfoIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {approvalsGuide} from './approvalsGuide';

interface ApprovalsPageProps extends ComponentProps<typeof TitledPage> {
  tracker: PageTracker;
}

/** A page about approvals, with the guide to them in its bar. */
export function ApprovalsPage({tracker, children, ...page}: ApprovalsPageProps) {
  const [isGuideOpen, setGuideOpen] = useState(false);
  const openGuide = () => {
    tracker.target('Help').click();
    setGuideOpen(true);
  };
  const closeGuide = () => {
    tracker.target('Close_Help').click();
    setGuideOpen(false);
  };
  return (
    <>
      <TitledPage
        {...page}
        tracker={tracker}
        actions={<Page.NavbarIcon aria-label="Help" Icon={InfoIcon} onPress={openGuide} />}>
        {children}
      </TitledPage>
      <ModalWithWebView
        headerTitle="Brand Approval Help"
        visible={isGuideOpen}
        source={{html: approvalsGuide}}
        onDismiss={closeGuide}
      />
    </>
  );
}
