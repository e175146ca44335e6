import {Image, StyleSheet} from 'react-native';
import {envConfig} from '@/runtime/config';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette, OvTextColor} from '@/ui/theme';

const picture = {
  uri: `${envConfig.STATIC_HOST}/stallwick-app/CatalogListings/warehoue_worker.png`,
};

/** In place of the listings of a seller who has none yet. */
export const OnboardingNewListingCard = ({handleAddListing}: {handleAddListing: () => void}) => (
  <Column align="center" spacing={12} style={styles.card}>
    <Text type={TextType.SUBHEAD} fontWeight="500">
      No listings created
    </Text>
    <Text style={styles.text}>
      Currently you do not have any active listings. Get started by creating your new listing.
    </Text>
    <Image source={picture} style={styles.picture} />
    <Button fullWidth onPress={handleAddListing}>
      ADD NEW LISTING
    </Button>
  </Column>
);

const styles = StyleSheet.create({
  card: {marginTop: 32, padding: 12, backgroundColor: orvantaPalette.GREY_LIGHT},
  text: {paddingHorizontal: 12, textAlign: 'center', color: OvTextColor.BlackPrimary},
  picture: {width: 140, height: 155},
});
