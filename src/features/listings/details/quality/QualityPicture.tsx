/*
 * Draws one of a few named pictures from the portal's images as a square icon.
 */
import {portalImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';

interface QualityPictureProps {
  /**
   * The name becomes the file name as it stands, so its capitals matter.
   */
  name: 'trendingDown' | 'SealCheck' | 'CheckCircle';
  size: number;
}

export const QualityPicture = ({name, size}: QualityPictureProps) => (
  <ImageIcon source={{uri: portalImage(`${name}.svg`)}} width={size} height={size} />
);
