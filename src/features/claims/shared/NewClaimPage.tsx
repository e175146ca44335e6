import {type ReactNode} from 'react';
import {type ClaimsScreens} from '@/routes';
import {type PageTracker} from '@/runtime/analytics';
import {useAreaStack} from '@/shell/navigation';
import {CloseIcon} from '@/ui/icons';
import {NavbarLayoutWrapper, type NavbarLayoutProps, Page, useWayBack} from '@/ui/page';

interface NewClaimPageProps extends Pick<NavbarLayoutProps, 'Actions'> {
  tracker: PageTracker;
  children: ReactNode;
}

/** A step to a new claim. The cross ends the claim; the phone's way back leads one step back only. */
export function NewClaimPage({tracker, Actions, children}: NewClaimPageProps) {
  const stack = useAreaStack<ClaimsScreens>();
  useWayBack({
    mayLeave() {
      // Reported at the press, also where the seller is asked about the claim next.
      tracker.back();
      return true;
    },
  });
  const close = () => {
    tracker.target('Close').click();
    stack.popTo('TVGHome');
  };
  return (
    <Page>
      <NavbarLayoutWrapper
        title="New TVG Claim"
        BackIcon={CloseIcon}
        onBackPress={close}
        Actions={Actions}
      />
      <Page.Body>{children}</Page.Body>
    </Page>
  );
}
