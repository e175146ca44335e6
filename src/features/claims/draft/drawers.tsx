import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageDrawerLayout} from '@/kits/scanner';
import {type RequestError, wordsOf} from '@/runtime/net';
import {Button, Ratings} from '@/ui/buttons';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Container, Row} from '@/ui/layout';
import {CustomRow, TitleText} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';

interface ClaimMessageProps {
  title: string;
  Icon: ComponentType<{size: number}>;
  lines: string[];
}

const ClaimMessage = ({title, Icon, lines}: ClaimMessageProps) => (
  <>
    <CustomRow>
      <TitleText>{title}</TitleText>
    </CustomRow>
    <CustomRow>
      <Icon size={100} />
    </CustomRow>
    {lines.map(line => (
      <Text key={line} color={OvColors.Black} style={styles.line}>
        {line}
      </Text>
    ))}
  </>
);

export function ClaimDiscardDrawer({onAnswer}: {onAnswer: (discards: boolean) => void}) {
  const [{theme}] = useTheme();
  return (
    <ImageDrawerLayout
      title="Discard TVG Claim?"
      note={'All saved data for this TVG Claim will be lost.\nDo you still want to discard it?'}
      buttons={[
        {
          title: 'Discard',
          fullWidth: true,
          color: theme.button.negative,
          textColor: theme.button.negativeText,
          onPress: () => onAnswer(true),
        },
      ]}
      onCancel={() => onAnswer(false)}
    />
  );
}

interface ClaimFailureDrawerProps {
  error: RequestError;
  onAnswer: (answer: 'retry' | 'cancel') => void;
}

export const ClaimFailureDrawer = ({error, onAnswer}: ClaimFailureDrawerProps) => (
  <Container>
    <ClaimMessage
      title="Oops!"
      Icon={ErrorIcon}
      lines={wordsOf(
        error,
        'There was an error while submitting TVG\nClaim request, please retry',
      ).split('\n')}
    />
    <CustomRow>
      <Button fullWidth onPress={() => onAnswer('retry')}>
        Retry
      </Button>
    </CustomRow>
    <CustomRow>
      <Button fullWidth variant="text" color="secondary" onPress={() => onAnswer('cancel')}>
        Cancel
      </Button>
    </CustomRow>
  </Container>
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
    <Container>
      <ClaimMessage
        title="TVG Claim Submitted"
        Icon={CheckCircle}
        lines={[
          `Your TVG claim request submitted successfully for order ${orderId}!`,
          'It takes minimum 6 days to process TVG Claim.',
        ]}
      />
      {asksForRating && (
        <View style={styles.rating}>
          <Row role="radiogroup" aria-label="Rating" justify="center" spacing={4}>
            <Ratings rating={stars} onRatingsSelected={setStars} />
          </Row>
          <Text style={styles.line}>Please rate your TVG filing experience</Text>
        </View>
      )}
      <CustomRow>
        <Button fullWidth onPress={() => onEnd(stars)}>
          {asksForRating ? 'Done' : 'Ok'}
        </Button>
      </CustomRow>
    </Container>
  );
}

const styles = StyleSheet.create({
  line: {textAlign: 'center'},
  rating: {
    gap: 8,
    marginTop: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
  },
});
