import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {fixImageUrl} from '@/ui/format';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ImageField} from '../../shared/requests';

interface ImageThumbnailProps {
  name: string;
  slot: ImageField;
  selected: boolean;
  onPress: () => void;
}

/** A place for a picture in small, with how it stands. */
export function ImageThumbnail({
  name,
  slot: {image_value, preview_url, is_editable, is_mandatory, errors},
  selected,
  onPress,
}: ImageThumbnailProps) {
  const {fontScale} = useWindowDimensions();
  const hasFailed = !!errors?.length;
  const state = hasFailed ? 'quality check failed' : image_value ? 'has a photo' : 'empty';
  return (
    <Touchable
      role="tab"
      aria-selected={selected}
      aria-label={`${name}, ${state}${is_mandatory ? ', mandatory' : ''}`}
      onPress={onPress}
      style={[styles.box, {width: 76 * fontScale}, selected && styles.selected]}>
      <Image
        source={{uri: image_value || fixImageUrl(preview_url)}}
        resizeMode="contain"
        style={[styles.picture, !(is_editable && image_value) && styles.faded]}
      />
      {hasFailed && (
        <View style={styles.error}>
          <ErrorIcon size={16} color={OvColors.red} />
        </View>
      )}
      <Row spacing={2}>
        {image_value && !hasFailed ? <CheckCircle size={12} /> : null}
        <Text numberOfLines={1} style={[styles.name, {maxWidth: 54 * fontScale}]}>
          {name}
        </Text>
        {is_mandatory && <Text color={OvColors.red}>*</Text>}
      </Row>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 70,
    paddingTop: 4,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderStyle: 'dashed',
    borderColor: OvColors.Gray3,
  },
  selected: {borderWidth: 2, borderStyle: 'solid', borderColor: OvColors.Blue},
  picture: {width: 40, height: 40},
  faded: {opacity: 0.4},
  error: {position: 'absolute', top: 2, right: 2, borderRadius: 8, backgroundColor: OvColors.White},
  name: {fontSize: 10, lineHeight: 16, color: OvColors.Black},
});
