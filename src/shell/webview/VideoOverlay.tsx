/*
 * Lays one video over the screen, with a close button above it and a loader in its place until the
 * player's code has arrived.
 */
import {lazy, Suspense} from 'react';
import {StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {CloseIconCircular} from '@/ui/icons';
import {OverlayWrapper} from '@/ui/overlays';

/**
 * `lazy` takes the module's default export, so the player has to keep one.
 */
const YoutubePlayer = lazy(() => import('./YoutubePlayer'));

interface VideoOverlayProps {
  videoId: string;
  /**
   * Used twice: it shows the wrapper, and turning false it makes the player pause.
   */
  playing: boolean;
  onClose: () => void;
}

/** A video over the screen, which plays for as long as it is open. */
export const VideoOverlay = ({onClose, ...video}: VideoOverlayProps) => (
  <OverlayWrapper visible={video.playing} onDismiss={onClose}>
    <CloseIconCircular size={32} touchableStyle={styles.close} onPress={onClose} />
    <Suspense fallback={<Loader />}>
      <YoutubePlayer {...video} />
    </Suspense>
  </OverlayWrapper>
);

const styles = StyleSheet.create({close: {alignSelf: 'flex-end', margin: 12}});
