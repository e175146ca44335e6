import {View} from 'react-native';
import {getOvLinkfromOSN} from '@/kits/listings';
import {openURL} from '@/runtime/links';
import {useAppNavigator} from '@/shell/navigation';
import {
  DividerComponent,
  ListingCardContent,
  ListingCardText,
  ListingsCard,
  PictureLink,
} from '@/ui/display';
import {fixImageUrl, RemoteImages} from '@/ui/format';
import {TutorialView} from '@/ui/tutorial';
import {type BuyerQuestion} from '../shared/records';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';

interface ProductDetailsProps {
  /** Any question about the product. */
  question: BuyerQuestion;
  osn?: string;
}

/** The product that the questions are about, as buyers see it and as the seller lists it. */
export function ProductDetails({question: {productInfo, listingInfo}, osn}: ProductDetailsProps) {
  const [, {goToListings}] = useAppNavigator();
  const listingID = listingInfo?.listing_id ?? undefined;
  const openListing = (target: string) => () => {
    tracker.target(target).click();
    goToListings({screen: 'ListingDetails', params: {listingID, osn}});
  };
  return (
    <View>
      {productInfo && (
        <ListingsCard>
          <ListingCardContent
            imageUrl={fixImageUrl(productInfo.image ?? '')}
            title={productInfo.title ?? ''}
            onImageSectionPress={
              listingID && osn ? openListing(targets.PRODUCT_THUMBNAIL) : undefined
            }>
            {osn && <ListingCardText>{`OSN:${osn}`}</ListingCardText>}
          </ListingCardContent>
        </ListingsCard>
      )}
      {osn && (
        <View style={{paddingHorizontal: 12}}>
          <TutorialView {...tutorialSteps.see_on_orvanta}>
            <PictureLink
              picture={RemoteImages.ORVANTA_STORE}
              text="SEE ON ORVANTA"
              onPress={() => {
                tracker.target(targets.VIEW_ON_OV).click();
                openURL(getOvLinkfromOSN(osn, listingID));
              }}
            />
          </TutorialView>
          {listingID && (
            <>
              <DividerComponent style={{marginVertical: 0}} />
              <PictureLink
                picture={RemoteImages.LISTINGS_SMALL}
                text="LISTING DETAILS"
                onPress={openListing(targets.VIEW_LISTINGS)}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}
