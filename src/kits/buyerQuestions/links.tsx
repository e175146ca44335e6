import {StyleSheet} from 'react-native';
import {ChevronUpIcon, ImageIcon} from '@/ui/icons';
import {PressableRow, Row, WithPress} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface PictureLinkProps {
  picture: string;
  text: string;
  onPress: () => void;
}

/** A line that leads somewhere, behind its picture. */
export const PictureLink = ({picture, text, onPress}: PictureLinkProps) => (
  <PressableRow justify="flex-start" spacing={8} style={styles.link} onPress={onPress}>
    <ImageIcon source={{uri: picture}} />
    <Text color={OvColors.Blue} fontWeight="bold" style={styles.words}>
      {text}
    </Text>
  </PressableRow>
);

const ShowMoreRow = () => (
  <Row justify="space-between" style={styles.more}>
    <Text color={OvColors.Blue}>Show more</Text>
    <ChevronUpIcon color={OvColors.Blue} />
  </Row>
);
ShowMoreRow.displayName = 'ShowMoreButton';

/** Brings further rows of a short list. */
export const ShowMoreButton = WithPress(ShowMoreRow);

const styles = StyleSheet.create({
  link: {paddingVertical: 12},
  words: {flexShrink: 1},
  more: {padding: 12},
});
