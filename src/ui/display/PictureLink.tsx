import {StyleSheet} from 'react-native';
import {ImageIcon} from '../icons/ImageIcon';
import {PressableRow} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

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

const styles = StyleSheet.create({link: {paddingVertical: 12}, words: {flexShrink: 1}});
