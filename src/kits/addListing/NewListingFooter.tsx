/*
 * Offers a button that starts a new Orvanta listing, set apart by an "OR" from what stands above
 * it. A press is recorded under the page of this module's own tracker, and then the listings
 * screens open.
 */
import {StyleSheet} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';

const tracker = registerPage('Listings', 'Category_Search');

/** Under earlier searches: another way to what the seller wants. */
export function NewListingFooter() {
  const [, {goToListings}] = useAppNavigator();
  return (
    <Column align="center" spacing={12} style={styles.footer}>
      <Text>OR</Text>
      <Text>Create a new Orvanta Listing</Text>
      <Button
        fullWidth
        onPress={() => {
          tracker.target('Create_new_listing').click();
          // The context already names the platform, so PlatformSelector is not asked here.
          goToListings({screen: 'SuperCategory', params: {context: 'ORVANTA'}});
        }}>
        CREATE NEW LISTING
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create({footer: {padding: 12, paddingTop: 24}});
