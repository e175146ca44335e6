/*
 * Covers its parent with a picture, a retry button and a short notice. The second button appears
 * only when `onFailedAction` is given; `failedActionText` alone shows nothing.
 */
import {Image, StyleSheet} from 'react-native';
import serverError from '@/assets/images/app/img_error_500.png';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';

export interface RenderErrorProps {
  /**
   * Without it the retry button is still drawn, but has nothing to call.
   */
  onRetry?: () => void;
  retryText?: string;
  onFailedAction?: () => void;
  failedActionText?: string;
}

/** Fills a web view whose page did not load. */
export function RenderError({
  onRetry,
  retryText = 'Retry',
  onFailedAction,
  failedActionText = 'Try Later',
}: RenderErrorProps) {
  return (
    <Column style={styles.page}>
      <Image source={serverError} style={styles.picture} />
      <Button onPress={onRetry}>{retryText}</Button>
      <Text type={TextType.SUBHEAD}>Some error occurred. Please try again later.</Text>
      {onFailedAction && (
        <Button variant="text" onPress={onFailedAction}>
          {failedActionText}
        </Button>
      )}
    </Column>
  );
}

/**
 * `absoluteFill` lays the page over its parent without taking room in the layout, and the opaque
 * white hides what lies beneath.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 20,
    backgroundColor: '#FFFFFF',
  },
  picture: {width: 240, height: 180, resizeMode: 'contain'},
});
