import {StyleSheet} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Touchable} from '@/ui/layout';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const tracker = registerPage('Listings', 'Draft_Submit_Success');

/** The new listing is with the marketplace now. */
export default function SubmittedScreen() {
  const [, {goToListings}] = useAppNavigator();
  const ways = [
    {
      label: 'View your listings',
      image: RemoteImages.LISTINGS_NAV,
      target: 'View_Listings',
      open: () => goToListings({screen: 'ListingsSummary', params: {showAddListing: false}}),
    },
    {
      label: 'Search another product',
      image: RemoteImages.SEARCH,
      target: 'Category_Search',
      open: () => goToListings({screen: 'CategorySearch'}),
    },
  ];
  return (
    <Page>
      <Page.Scroll contentContainerStyle={styles.page}>
        <Text type={TextType.TITLE} role="heading" color={OvColors.White} style={styles.words}>
          Submitted for Quality check!
        </Text>
        <Text color={OvColors.White} style={styles.words}>
          {
            "We have received your listing and Orvanta's Quality check is in progress. You will be notified once QC has processed this listing. Meanwhile…"
          }
        </Text>
        {ways.map(({label, image, target, open}) => (
          <Touchable
            key={target}
            aria-label={label}
            style={styles.way}
            onPress={() => {
              tracker.target(target).click();
              open();
            }}>
            <ImageIcon
              source={{uri: image}}
              width={72}
              height={72}
              style={{tintColor: OvColors.Yellow}}
            />
            <Text color={OvColors.Yellow} style={styles.words}>
              {label.toUpperCase()}
            </Text>
          </Touchable>
        ))}
      </Page.Scroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {
    justifyContent: 'center',
    alignItems: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: OvColors.Gray6,
  },
  words: {textAlign: 'center'},
  way: {alignItems: 'center', gap: 8},
});
