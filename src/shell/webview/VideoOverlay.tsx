import {StyleSheet} from 'react-native';
import {CloseIconCircular} from '@/ui/icons';
import {OverlayWrapper} from '@/ui/overlays';
import {YoutubePlayer} from './YoutubePlayer';

interface VideoOverlayProps {
  videoId: string;
  playing: boolean;
  onClose: () => void;
}

/** A video over the screen, which plays for as long as it is open. */
export const VideoOverlay = ({onClose, ...video}: VideoOverlayProps) => (
  <OverlayWrapper visible={video.playing} onDismiss={onClose}>
    <CloseIconCircular size={32} touchableStyle={styles.close} onPress={onClose} />
    <YoutubePlayer {...video} />
  </OverlayWrapper>
);

const styles = StyleSheet.create({close: {alignSelf: 'flex-end', margin: 12}});
