import {StyleSheet} from 'react-native';
import {SearchIcon} from '@/ui/icons';
import {Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Looks like a search box, and leads to the page that has one. */
export const SearchEntry = ({onPress}: {onPress: () => void}) => (
  <Touchable
    feedback="dim"
    accessibilityLabel="Search Campaign"
    onPress={onPress}
    style={styles.box}>
    <SearchIcon size={20} color={OvColors.BlackLight} />
    <Text color={OvColors.BlackLight}>Search Campaign</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    margin: 12,
    marginBottom: 0,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: OvColors.InnerBorder,
    borderRadius: 4,
    backgroundColor: OvColors.White,
  },
});
