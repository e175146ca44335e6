/*
 * Draws a pressable tile with an upload icon, a caption and, where given, a second caption. The
 * box comes from `frame`, as it does for the thumbnails, so both line up and wrap in a group.
 */
import {createIcon} from '../icons/createIcon';
import {PressableColumn} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {frame} from './frame';

const UploadIcon = createIcon('UploadIcon', {
  path: 'M9 16h6v-6h4l-7-7-7 7h4zm-4 2h14v2H5z',
  // A colour given to the icon wins; otherwise it follows the theme.
  fill: ({color, theme}) => color || theme.core.primary,
});

interface ThumbNailUploaderProps {
  /**
   * The side of the tile with its border; the margin comes on top. At 100 the icon is 50 and the
   * tile takes up 112 in its row.
   */
  size?: number;
  text?: string;
  subText?: string;
  onPress?: () => void;
}

/** The tile that adds a picture to those beside it. */
export const ThumbNailUploader = ({
  size = 100,
  text = 'Upload',
  subText,
  onPress,
}: ThumbNailUploaderProps) => (
  <PressableColumn justify="space-evenly" align="center" style={frame(size)} onPress={onPress}>
    <UploadIcon size={size / 2} />
    <Text type={TextType.CAPTION}>{text}</Text>
    {subText && <Text type={TextType.CAPTION}>{subText}</Text>}
  </PressableColumn>
);
