import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type RequestError, serverWords} from '@/runtime/net';
import {Button, Ratings, SimpleButton} from '@/ui/buttons';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {DrawerContent} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';

export function ClaimDiscardDrawer({onAnswer}: {onAnswer: (discards: boolean) => void}) {
  const [{theme}] = useTheme();
  return (
    <DrawerContent title="Discard TVG Claim?">
      <Text style={styles.words}>
        {'All saved data for this TVG Claim will be lost.\nDo you still want to discard it?'}
      </Text>
      <SimpleButton
        title="Discard"
        color={theme.button.negative}
        textColor={theme.button.negativeText}
        onPress={() => onAnswer(true)}
      />
      <Button variant="text" color="secondary" onPress={() => onAnswer(false)}>
        Cancel
      </Button>
    </DrawerContent>
  );
}

interface ClaimFailureDrawerProps {
  error: RequestError;
  onAnswer: (answer: 'retry' | 'cancel') => void;
}

export const ClaimFailureDrawer = ({error, onAnswer}: ClaimFailureDrawerProps) => (
  <DrawerContent title="Oops!">
    <ErrorIcon size={100} style={styles.sign} />
    <Text style={styles.words}>
      {serverWords(error, 'There was an error while submitting TVG\nClaim request, please retry')}
    </Text>
    <Button onPress={() => onAnswer('retry')}>Retry</Button>
    <Button variant="text" color="secondary" onPress={() => onAnswer('cancel')}>
      Cancel
    </Button>
  </DrawerContent>
);

interface ClaimSuccessDrawerProps {
  orderId: string;
  asksForRating: boolean;
  /** Hears of the stars, 0 for none. */
  onEnd: (stars: number) => void;
}

export function ClaimSuccessDrawer({orderId, asksForRating, onEnd}: ClaimSuccessDrawerProps) {
  const [stars, setStars] = useState(0);
  return (
    <DrawerContent title="TVG Claim Submitted">
      <CheckCircle size={100} style={styles.sign} />
      <Text style={styles.words}>
        {`Your TVG claim request submitted successfully for order ${orderId}!\nIt takes minimum 6 days to process TVG Claim.`}
      </Text>
      {asksForRating && (
        <View style={styles.rating}>
          <Row role="radiogroup" aria-label="Rating" justify="center" spacing={4}>
            <Ratings rating={stars} onRatingsSelected={setStars} />
          </Row>
          <Text style={styles.words}>Please rate your TVG filing experience</Text>
        </View>
      )}
      <Button onPress={() => onEnd(stars)}>{asksForRating ? 'Done' : 'Ok'}</Button>
    </DrawerContent>
  );
}

const styles = StyleSheet.create({
  sign: {alignSelf: 'center'},
  words: {textAlign: 'center', color: OvColors.Black},
  rating: {
    gap: 8,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
  },
});
