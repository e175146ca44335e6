import {type ReactNode} from 'react';
import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touchable} from '../layout/Touchable';
import {CloseIconCircular} from '../icons/CloseIconCircular';
import {orvantaPalette} from '../theme/palette';
import {SessionImage, type SessionImageProps} from './SessionImage';
import {frame} from './frame';

interface ThumbNailProps extends Pick<
  SessionImageProps,
  'url' | 'resizeMode' | 'onLoadStart' | 'onLoadEnd'
> {
  size?: number;
  /** On its way. */
  loading?: boolean;
  /** Opens the picture. */
  onPress?: () => void;
  /** Removes it. */
  onClose?: () => void;
  /** Stands above the picture, such as a button for another try. */
  customIcon?: ReactNode;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small picture with a frame, of the server's or of the phone's. */
export function ThumbNail({
  url,
  size = 100,
  resizeMode = 'cover',
  loading = false,
  onPress,
  onClose,
  customIcon,
  accessibilityLabel = 'Picture',
  style,
  ...events
}: ThumbNailProps) {
  const picture = (
    <SessionImage
      {...events}
      url={url}
      resizeMode={resizeMode}
      aria-label={onPress ? undefined : accessibilityLabel}
      style={{width: size, height: size}}
    />
  );
  return (
    <View style={[frame(size + 2), styles.hairline, style]}>
      {onPress ? (
        <Touchable aria-label={accessibilityLabel} onPress={onPress}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      {customIcon}
      {loading && (
        <View pointerEvents="none" style={styles.loader}>
          <ActivityIndicator size="small" color={orvantaPalette.WHITE} style={styles.disc} />
        </View>
      )}
      {onClose && (
        <Touchable
          aria-label={`Remove ${accessibilityLabel}`}
          onPress={onClose}
          hitSlop={12}
          style={styles.close}>
          <CloseIconCircular
            size={20}
            fillColor={orvantaPalette.WHITE}
            backgroundColor={orvantaPalette.BLACK_DARK}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hairline: {borderWidth: StyleSheet.hairlineWidth},
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  // Seen on light pictures, too.
  disc: {padding: 6, borderRadius: 16, backgroundColor: '#0009'},
  // Large enough for a finger, with the cross in the corner.
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    padding: 2,
    alignItems: 'flex-end',
  },
});
