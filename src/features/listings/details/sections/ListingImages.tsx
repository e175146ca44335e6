import {StyleSheet, View} from 'react-native';
import {getUrl} from '@/ui/format';
import {AppDimens} from '@/ui/theme';
import {ThumbNail, ThumbnailGroup} from '@/ui/thumbnails';
import {useListingDetail} from '../ListingDetailContext';

export function ListingImages({images}: {images: string[]}) {
  const {showImagePreview} = useListingDetail();
  return (
    <View style={styles.images}>
      <ThumbnailGroup>
        {images.map((image, index) => (
          <ThumbNail
            key={index}
            url={getUrl(image)}
            resizeMode="contain"
            accessibilityLabel={`Picture ${index + 1}`}
            onPress={() => showImagePreview(images, index)}
          />
        ))}
      </ThumbnailGroup>
    </View>
  );
}

const styles = StyleSheet.create({images: {paddingHorizontal: AppDimens.Padding}});
