/*
 * Asks the seller for a platform and leads on to the screens for it. The answer of the drawer
 * decides the path: a platform navigates, the guide opens a web view, and anything else counts as
 * a cancel. The screen has to render the returned guide, or asking for it shows nothing.
 */
import {useState} from 'react';
import {openInBrowser} from '@/platform/linkOpener';
import {type PageTracker} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {ModalWithWebView} from '@/shell/webview';
import {ask} from '@/ui/overlays';
import {kinnaboGuide} from './kinnaboGuide';
import {type Platform, PlatformSelector} from './PlatformSelector';

/**
 * The beginning of every new listing: where is it to be sold? `guide` is drawn by the screen.
 *
 *     const {addListing, guide} = useAddListing(tracker);
 */
export function useAddListing(tracker: PageTracker) {
  const [, {goToListings}] = useAppNavigator();
  const [isGuideOpen, setGuideOpen] = useState(false);

  const addListing = async () => {
    tracker.target('Listing_Create_Icon_Latch_on').click();
    const answer = await ask<Platform | 'GUIDE'>(choose => (
      <PlatformSelector
        onSelect={choose}
        onKnowMore={() => choose('GUIDE')}
        onCancel={() => choose()}
      />
    ));
    // Returns before the branches below, so reading the guide is not recorded as a cancel.
    if (answer === 'GUIDE') return setGuideOpen(true);
    if (answer === 'ORVANTA') {
      goToListings({screen: 'CategorySearch'});
      tracker.target('OV_Listing').click();
    } else if (answer === 'KINNABO') {
      tracker.target('Kinnabo_Listing').click();
      goToListings({screen: 'SuperCategory', params: {context: 'KINNABO'}});
    } else {
      tracker.target('BottomDrawer_Cancel').click();
    }
  };

  const guide = (
    <ModalWithWebView
      headerTitle="Kinnabo"
      visible={isGuideOpen}
      source={{html: kinnaboGuide}}
      shouldLoad={address => {
        // Returning false keeps the address out of the web view, so the guide stays in place. A
        // browser that fails to open is ignored.
        openInBrowser(address).catch(() => {});
        return false;
      }}
      onDismiss={() => setGuideOpen(false)}
    />
  );
  return {addListing, guide};
}
