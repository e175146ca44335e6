import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {NEW_LISTING} from '@/kits/addListing';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {useAppNavigator} from '@/shell/navigation';
import {askForRating} from '@/shell/rating';
import {Button} from '@/ui/buttons';
import {remoteImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Column, Flex, Row, SideBySide} from '@/ui/layout';
import {ImageRow, TitleText} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {RequestCard} from '../productRequests/RequestCard';
import {showProductRequests} from '../shared/showProductRequests';
import {Celebration} from './Celebration';

const picture = (name: string) => ({uri: remoteImage(`${name}.png`)});

const RATING_DELAY = 2000;

/** A new product is with the quality check now. */
export default function DraftCreatedScreen({
  route,
}: ScreenProps<ListingsScreens['DraftCreateSuccess']>) {
  const {marketplace, ...product} = route.params ?? {};
  const navigation = useNavigation();
  const [, {goToListings}] = useAppNavigator();
  const [now] = useState(Date.now);

  const askHowItWas = useEffectEvent(() =>
    askForRating({
      action: 'CREATE_DRAFT_TEST',
      message: 'How was your experience on creating listing?',
      component: 'CREATE_PRODUCT',
      category: 'Listings',
      isOpen: () => navigation.isFocused(),
    }),
  );
  useEffect(() => {
    // It counts even if the seller has gone on by then.
    setTimeout(() => void askHowItWas(), RATING_DELAY);
  }, []);

  const createAnother = () =>
    goToListings({screen: 'SuperCategory', params: {context: marketplace}});
  return (
    <TitledPage
      title={NEW_LISTING}
      atEnd={createAnother}
      style={styles.page}
      foot={
        <SideBySide room={140} align="center" spacing={8}>
          <Button variant="outline" onPress={() => showProductRequests('CREATE', marketplace)}>
            VIEW LISTINGS
          </Button>
          <Button onPress={createAnother}>CREATE LISTING</Button>
        </SideBySide>
      }>
      <Page.Scroll contentContainerStyle={styles.content}>
        <Column style={styles.head}>
          <ImageRow source={picture('shopping-bag')} />
          <TitleText>Congratulations! Listing has been created successfully</TitleText>
        </Column>
        <Text role="heading" fontWeight="bold" color={OvColors.Black} style={styles.title}>
          Listing Details
        </Text>
        <RequestCard
          data={{
            ...product,
            key: 'product',
            marketplace,
            status: 'QC_IN_PROGRESS',
            statusDisplayText: 'QC in progress',
            lastModified: now,
          }}
        />
        <Row spacing={12} style={styles.note}>
          <ImageIcon source={picture('flying-paperplane')} width={40} height={40} />
          <Flex>
            <Text>Newly created listing is now under Quality check(QC in progess)</Text>
          </Flex>
        </Row>
      </Page.Scroll>
      <Celebration />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.White},
  content: {padding: 0},
  head: {padding: 12, borderBottomWidth: 1, borderBottomColor: OvColors.GrayBottomBorder},
  title: {paddingTop: 12, paddingHorizontal: 12},
  note: {padding: 12, backgroundColor: OvColors.Gray1},
});
