import {type ReactNode} from 'react';
import {CloseIcon} from '@/ui/icons';
import {NavbarLayoutWrapper, type NavbarLayoutProps, Page} from '@/ui/page';

interface NewClaimPageProps extends Pick<NavbarLayoutProps, 'Actions'> {
  /** The cross ends the new claim; the phone's way back leads one step back only. */
  onClose: () => void;
  children: ReactNode;
}

/** A step on the way to a new claim. */
export const NewClaimPage = ({Actions, onClose, children}: NewClaimPageProps) => (
  <Page>
    <NavbarLayoutWrapper
      title="New TVG Claim"
      BackIcon={CloseIcon}
      onBackPress={onClose}
      Actions={Actions}
    />
    <Page.Body>{children}</Page.Body>
  </Page>
);
