import {StyleSheet} from 'react-native';
import {Photo} from '@/ui/display';
import {fixImageUrl} from '@/ui/format';
import {OvColors} from '@/ui/theme';

/** The product that a claim is about. */
export const ProductPicture = ({url}: {url?: string | null}) =>
  url ? (
    <Photo source={{uri: fixImageUrl(url)}} resizeMode="contain" style={styles.picture} />
  ) : null;

const styles = StyleSheet.create({
  picture: {width: 74, height: 74, borderWidth: 1, borderRadius: 4, borderColor: OvColors.Gray1},
});
