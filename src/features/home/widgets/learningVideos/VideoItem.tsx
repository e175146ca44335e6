import {StyleSheet, View} from 'react-native';
import {envConfig} from '@/runtime/config';
import {Photo} from '@/ui/display';
import {portalImage, RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {type LearningVideo} from './requests.types';

export const COLUMN_WIDTH = 330;

const pictureOf = ({type, cta}: LearningVideo) =>
  type === 'webinar'
    ? portalImage('homepage_webinar_thumbnail.png')
    : `${envConfig.VIDEO_PICTURE_HOST}/vi/${encodeURIComponent(cta?.link ?? '')}/hqdefault.jpg`;

interface VideoItemProps {
  video: LearningVideo;
  onPress: () => void;
}

export function VideoItem({video, onPress}: VideoItemProps) {
  const [{style}] = useTheme(styles);
  return (
    <Row spacing={8} style={style.item}>
      <Touchable aria-label={video.title ?? undefined} onPress={onPress} style={style.picture}>
        <Photo
          source={{uri: pictureOf(video)}}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={[StyleSheet.absoluteFill, style.veil]}>
          <ImageIcon source={{uri: RemoteImages.CIRCULAR_PLAY_BTN}} />
        </View>
      </Touchable>
      <View style={style.words}>
        {video.tag && (
          <Text type={TextType.CAPTION} numberOfLines={1} style={style.tag}>
            {video.tag}
          </Text>
        )}
        <Text numberOfLines={2}>{video.title}</Text>
      </View>
    </Row>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({
    item: {width: COLUMN_WIDTH, paddingHorizontal: 16},
    picture: {width: 130, height: 72, borderRadius: 8, overflow: 'hidden'},
    veil: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(61, 70, 77, 0.4)',
    },
    words: {flex: 1, gap: 4},
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: container.yellowLightBackground,
    },
  });
