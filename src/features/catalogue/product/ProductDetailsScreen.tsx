import {useImagePreview} from '@/kits/imagePreview';
import {getOvLinkfromOSN, shareProduct, stepsBack} from '@/kits/listings';
import {ListingsMenu} from '@/kits/listingsMenu';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {ShareIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {type TutorialProps, TutorialView, withTutorial} from '@/ui/tutorial';
import {MissingProduct} from '../shared/MissingProduct';
import {eligibilityOf} from './eligibility';
import {EligibilityFoot} from './EligibilityFoot';
import {ProductBody} from './ProductBody';
import {fetchProduct} from './requests';
import {tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';

interface ProductDetailsProps extends Pick<TutorialProps, 'startTutorial'> {
  osn: string;
  sourceid?: string;
}

/** A product of the catalogue, and whether the seller may sell it. */
function ProductDetails({osn, sourceid, startTutorial}: ProductDetailsProps) {
  const product = useLoad(fetchProduct, osn);
  const eligibility = product.data && eligibilityOf(product.data);
  const [preview, showImages] = useImagePreview(tracker);
  const share = () => product.data && shareProduct(getOvLinkfromOSN(osn), tracker);
  return (
    <>
      <TitledPage
        title="Product Details"
        tracker={tracker}
        steps={stepsBack(sourceid)}
        request={product}
        missing={<MissingProduct />}
        foot={
          product.data && eligibility ? (
            <EligibilityFoot eligibility={eligibility} product={product.data} />
          ) : null
        }
        actions={
          <>
            <TutorialView {...tutorialSteps.share}>
              <Page.NavbarIcon aria-label="Share Product" Icon={ShareIcon} onPress={share} />
            </TutorialView>
            <ListingsMenu
              tracker={tracker}
              feedbackName="LISTINGS_20_1_Product_Details"
              helpTitle="OSN Details Help"
              startTutorial={startTutorial}
              tutorialStep={tutorialSteps.menu}
            />
          </>
        }>
        {product.data ? (
          <ProductBody osn={osn} product={product.data} onShowImages={showImages} />
        ) : null}
      </TitledPage>
      {preview}
    </>
  );
}

type Props = ScreenProps<ListingsScreens['OSNDetails']> & TutorialProps;

function OSNDetails({route, startTutorial}: Props) {
  const {osn, sourceid} = route.params ?? {};
  return osn ? (
    <ProductDetails key={osn} osn={osn} sourceid={sourceid} startTutorial={startTutorial} />
  ) : (
    <TitledPage title="Product Details">
      <MissingProduct />
    </TitledPage>
  );
}

export default withScreenTracking(
  withTutorial(OSNDetails, {PageEv: tracker, ftueKey: 'osn_details', tutorialSteps}),
  tracker,
);
