import {StyleSheet} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {appLink, openURL} from '@/runtime/links';
import {MakeRequest, useLoad} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Card, ProgressBar} from '@/ui/display';
import {readableNum} from '@/ui/format';
import {Row, useRoomAtEnd} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const tracker = registerPage('Listings', 'OnboardingStatusCard');

/** `score` in percent; `url` leads to where the seller goes on. */
const fetchOnboardingProgress = () =>
  MakeRequest<{score?: number | null; url?: string | null}>({path: 'onboarding/progress'});

/** How far a seller has come on the way to an open shop, and the way back there. */
export function OnboardingStatusCard() {
  const {data} = useLoad(fetchOnboardingProgress);
  const score = data?.score ?? 0;

  const goOn = () => {
    openURL(data?.url || appLink('dashboard/'));
    tracker.target('CompleteProfile').click();
  };
  return (
    <Card style={useRoomAtEnd(styles.card)}>
      <Text fontWeight="500">Your onboarding completion status:</Text>
      <Row spacing={4} style={styles.progress}>
        <Row style={styles.score}>
          <Text type={TextType.FIELD_DESCRIPTION} numberOfLines={1} style={styles.percent}>
            {`${readableNum(score)}%`}
          </Text>
        </Row>
        <ProgressBar
          accessibilityLabel="Onboarding"
          progress={score / 100}
          height={10}
          filledColor={OvColors.OrangeLight}
          style={styles.bar}
        />
      </Row>
      <Button variant="text" onPress={goOn} style={styles.wayBack}>
        Back to Onboarding Dashboard
      </Button>
    </Card>
  );
}

const styles = StyleSheet.create({
  // At the lower end of whatever it stands in.
  card: {
    marginTop: 'auto',
    paddingBottom: 8,
    alignItems: 'flex-start',
    backgroundColor: OvColors.White,
  },
  progress: {alignSelf: 'stretch', marginTop: 12, marginBottom: 6},
  score: {
    minHeight: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: OvColors.OrangeExtraLight,
  },
  percent: {color: OvColors.Black, fontWeight: 'bold'},
  bar: {flex: 0.5},
  // In line with the words above.
  wayBack: {paddingHorizontal: 0},
});
