import {StyleSheet, View} from 'react-native';
import {ControlPanel, type ControlPanelTileData} from '@/kits/controlPanel';
import {getOvLinkfromOSN} from '@/kits/listings';
import {openURL} from '@/runtime/links';
import {useAppNavigator} from '@/shell/navigation';
import {CardHeader, FactRows, OrderCardLayout} from '@/ui/display';
import {getUrl, nameAndValue} from '@/ui/format';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ThumbNail, ThumbnailGroup} from '@/ui/thumbnails';
import {TutorialView} from '@/ui/tutorial';
import {ProductCard} from './ProductCard';
import {type Attributes, type ProductSummary} from './requests';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {Variants} from './Variants';

const tiles: ControlPanelTileData[] = [
  {key: 'settlementCalculator', value: 'Settlement', order: 0, isEditable: false},
  {key: 'orvantaStoreLink', value: 'Orvanta Store', order: 2, isEditable: false},
];

interface ProductBodyProps {
  osn: string;
  product: ProductSummary;
  onShowImages: (images: string[], initialIndex: number) => void;
}

/** All that the catalogue knows of a product. */
export function ProductBody({osn, product, onShowImages}: ProductBodyProps) {
  const [, {goToListings}] = useAppNavigator();
  const {product_images, product_identifiers, variants_count} = product;
  const images = product_images?.image_urls ?? [];

  const act = (tile: string) => {
    if (tile === 'settlementCalculator') {
      tracker.target(targets.SETTLEMENT_CALCULATOR).click();
      goToListings({screen: 'SettlementCalculatorForm', params: {osn}});
    } else {
      tracker.target(targets.ORVANTA_STORE).click();
      openURL(getOvLinkfromOSN(osn));
    }
  };
  return (
    <Page.Scroll contentContainerStyle={styles.page}>
      <TutorialView {...tutorialSteps.summary}>
        <ProductCard product={product}>
          {product_identifiers?.attributes?.map(({key, value}) => (
            <Text key={key} selectable>
              {nameAndValue(key, value)}
            </Text>
          ))}
        </ProductCard>
      </TutorialView>
      <TutorialView {...tutorialSteps.controlPanel}>
        <ControlPanel
          data={tiles}
          itemsPerPage={3}
          tutorial={{settlementCalculator: tutorialSteps.priceEdit}}
          onAction={act}
        />
      </TutorialView>
      <SectionTitle>PRODUCT DETAILS</SectionTitle>
      {images.length > 0 ? (
        <OrderCardLayout style={styles.card}>
          <CardHeader>
            <Text fontWeight="bold">{product_images?.title}</Text>
          </CardHeader>
          <ThumbnailGroup style={styles.pictures}>
            {images.map((image, index) => (
              <ThumbNail
                key={image}
                url={getUrl(image)}
                resizeMode="contain"
                accessibilityLabel={`Picture ${index + 1}`}
                onPress={() => onShowImages(images, index)}
              />
            ))}
          </ThumbnailGroup>
        </OrderCardLayout>
      ) : null}
      <AttributesCard {...product.mandatory_attributes} />
      <AttributesCard {...product.stock_and_pricing} />
      {variants_count ? (
        <>
          <SectionTitle>PRODUCT VARIANTS</SectionTitle>
          <Variants osn={osn} count={variants_count} />
        </>
      ) : null}
    </Page.Scroll>
  );
}

const SectionTitle = ({children}: {children: string}) => (
  <View style={styles.section}>
    <Text role="heading" type={TextType.CAPTION}>
      {children}
    </Text>
  </View>
);

const AttributesCard = ({title, attributes}: Attributes) =>
  attributes?.length ? (
    <OrderCardLayout style={styles.card}>
      <CardHeader>
        <Text fontWeight="bold">{title}</Text>
      </CardHeader>
      <FactRows facts={attributes.map(({key, value}) => ({title: key, value}))} />
    </OrderCardLayout>
  ) : null;

const styles = StyleSheet.create({
  page: {padding: 0, backgroundColor: OvColors.GrayBackground},
  section: {padding: 12, paddingTop: 16},
  card: {marginHorizontal: 12},
  pictures: {paddingHorizontal: 12},
});
