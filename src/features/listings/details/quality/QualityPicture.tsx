import {envConfig} from '@/runtime/config';
import {ImageIcon} from '@/ui/icons';

interface QualityPictureProps {
  name: 'trendingDown' | 'SealCheck' | 'CheckCircle';
  size: number;
}

export const QualityPicture = ({name, size}: QualityPictureProps) => (
  <ImageIcon
    source={{uri: `${envConfig.STATIC_HOST}/ov-sp-static/images/${name}.svg`}}
    width={size}
    height={size}
  />
);
