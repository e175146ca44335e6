import {useState} from 'react';
import {useImagePreview} from '@/kits/imagePreview';
import {getOvLinkfromOSN, shareProduct} from '@/kits/listings';
import {ListingsHelp, ListingsMenu} from '@/kits/listingsMenu';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {ShareIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {TutorialView, type TutorialProps, withTutorial} from '@/ui/tutorial';
import {ListingBody} from './ListingBody';
import {MissingListing} from './MissingListing';
import {fetchDetailMetaData} from './requests';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';

interface DetailsProps extends TutorialProps {
  listingID: string;
  /** What the screen before knew of it. */
  known: {osn?: string; vertical?: string; fulfilmentType?: string};
}

function Details({listingID, known, startTutorial}: DetailsProps) {
  const listing = useLoad(fetchDetailMetaData, listingID);
  const [preview, showImagePreview] = useImagePreview(tracker);
  const [help, setHelp] = useState<{section?: string}>();

  const openHelp = (section?: string) => {
    tracker.target(targets.OPEN_HELP).click();
    setHelp({section});
  };
  const closeHelp = () => {
    tracker.target(targets.CLOSE_HELP).click();
    setHelp(undefined);
  };
  const share = () =>
    listing.data && shareProduct(getOvLinkfromOSN(listing.data.osn, listingID), tracker);

  return (
    <>
      <TitledPage
        title="LISTING DETAILS"
        tracker={tracker}
        request={listing}
        missing={<MissingListing />}
        actions={
          <>
            <TutorialView {...tutorialSteps.share}>
              <Page.NavbarIcon
                accessibilityLabel="Share Product"
                Icon={ShareIcon}
                onPress={share}
              />
            </TutorialView>
            <ListingsMenu
              tracker={tracker}
              feedbackName="L1_Manual"
              startTutorial={startTutorial}
              onHelp={openHelp}
              tutorialStep={tutorialSteps.menu}
            />
          </>
        }>
        {listing.data && (
          <ListingBody
            listing={listing.data}
            listingID={listingID}
            {...known}
            showImagePreview={showImagePreview}
            openHelp={openHelp}
          />
        )}
      </TitledPage>
      {preview}
      <ListingsHelp visible={!!help} section={help?.section} onDismiss={closeHelp} />
    </>
  );
}

type ListingDetailsProps = ScreenProps<ListingsScreens['ListingDetails']> & TutorialProps;

/** All about one listing, and all that the seller can do to it. */
function ListingDetails({route, ...tour}: ListingDetailsProps) {
  const {listingID, listing_id, osn, vertical, fulfilmentType} = route.params ?? {};
  const id = listingID || listing_id || '';
  // A link can say more than what the page asks for.
  const known = {osn, vertical, fulfilmentType};
  return <Details {...tour} key={id} listingID={id} known={known} />;
}

export default withScreenTracking(
  withTutorial(ListingDetails, {
    PageEv: tracker,
    ftueKey: 'listing_details_tutorials',
    tutorialSteps,
  }),
  tracker,
);
