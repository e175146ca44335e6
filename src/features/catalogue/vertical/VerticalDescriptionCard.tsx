import {StyleSheet, View} from 'react-native';
import {Photo} from '@/ui/display';
import {fixImageUrl} from '@/ui/format';
import {CheckCircle, createPressableIcon, ErrorIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type VerticalDescription} from './requests';

const Favourite = createPressableIcon('Favourite', 'Remove from favourites', {
  path: 'M12 21.35l-1.45-1.32C5.4 15.36 2 12.28 2 8.5 2 5.42 4.42 3 7.5 3c1.74 0 3.41.81 4.5 2.09C13.09 3.81 14.76 3 16.5 3 19.58 3 22 5.42 22 8.5c0 3.78-3.4 6.86-8.55 11.54z',
  size: 20,
  fill: () => OvColors.Gray4,
});

const AddFavourite = createPressableIcon('AddFavourite', 'Add to favourites', {
  path: 'M16.5 3c-1.74 0-3.41.81-4.5 2.09C10.91 3.81 9.24 3 7.5 3 4.42 3 2 5.42 2 8.5c0 3.78 3.4 6.86 8.55 11.54L12 21.35l1.45-1.32C18.6 15.36 22 12.28 22 8.5 22 5.42 19.58 3 16.5 3zm-4.4 15.55l-.1.1-.1-.1C7.14 14.24 4 11.39 4 8.5 4 6.5 5.5 5 7.5 5c1.54 0 3.04.99 3.57 2.36h1.87C13.46 5.99 14.96 5 16.5 5c2 0 3.5 1.5 3.5 3.5 0 2.89-3.14 5.74-7.9 10.05z',
  size: 20,
  fill: () => OvColors.red,
});

interface VerticalDescriptionCardProps {
  description: VerticalDescription;
  name: string;
  isApproved: boolean;
  /** Undefined where a vertical can't be marked. */
  isFavourite?: boolean;
  onToggleFavourite: () => void;
}

/** What a vertical is, and how the seller stands to it. */
export function VerticalDescriptionCard({
  description: {image_infos, vertical_description},
  name,
  isApproved,
  isFavourite,
  onToggleFavourite,
}: VerticalDescriptionCardProps) {
  const picture = image_infos?.[0]?.image_url;
  const FavouriteIcon = isFavourite ? Favourite : AddFavourite;
  return (
    <Row align="flex-start" spacing={12}>
      {picture ? (
        <Photo
          source={{uri: fixImageUrl(picture)}}
          resizeMode="contain"
          accessible={false}
          style={styles.picture}
        />
      ) : (
        <View style={[styles.picture, styles.noPicture]} />
      )}
      <Column flex={1} spacing={4}>
        <Row justify="space-between">
          <Row spacing={8} style={styles.title}>
            <Text role="heading" fontWeight="bold" color={OvColors.Black} style={styles.title}>
              {name}
            </Text>
            {isApproved ? (
              <CheckCircle size={16} aria-label="Approved" />
            ) : (
              <ErrorIcon size={16} color={OvColors.Orange} aria-label="Not approved" />
            )}
          </Row>
          {isFavourite === undefined ? null : <FavouriteIcon onPress={onToggleFavourite} />}
        </Row>
        <Text>{vertical_description}</Text>
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create({
  picture: {width: 80, height: 80},
  noPicture: {backgroundColor: OvColors.Gray0},
  title: {flexShrink: 1},
});
