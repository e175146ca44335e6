import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {zentiqTargets} from '@/kits/recommendations';
import {useGQLQuery} from '@/runtime/graphql';
import {getSellerData} from '@/runtime/stores';
import {Button} from '@/ui/buttons';
import {ImageIcon} from '@/ui/icons';
import {Column, KeptRoom, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getHiddenNudges, hideNudgeFor7Days} from './hiddenNudges';
import {GET_NUDGE_DATA} from './requests';
import {nudgeTargets} from './targets';
import {useNudgeAction} from './useNudgeAction';

const getSellerId = () => getSellerData()?.seller_id ?? '';

/** Invites the seller to a paid plan, unless there is none to offer or the seller has put it off. */
export function Nudge() {
  const [dismissedNudges, setDismissed] = useState<string[]>();
  useEffect(() => void getHiddenNudges(getSellerId()).then(setDismissed), []);
  return dismissedNudges ? <ChosenNudge dismissedNudges={dismissedNudges} /> : <AwaitedNudge />;
}

const AwaitedNudge = () => (
  <KeptRoom name="nudge" isWaiting>
    <View aria-busy style={[styles.frame, styles.awaited]} />
  </KeptRoom>
);

/** The one that the server chooses. */
function ChosenNudge({dismissedNudges}: {dismissedNudges: string[]}) {
  const [isPutOff, setPutOff] = useState(false);
  const [{data, loading, error}] = useGQLQuery(GET_NUDGE_DATA, {
    variables: {context: 'new_zt', dismissedNudges},
  });
  const chosen = data?.metrics_monetisationPlansNudge;
  const chosenId = chosen?.nudgeId;
  useEffect(() => {
    if (chosenId) zentiqTargets.target(nudgeTargets.load).show();
  }, [chosenId]);
  const action = useNudgeAction();

  if (loading) return <AwaitedNudge />;
  const nudge = isPutOff ? null : chosen;
  const putOff = (nudgeId: string) => {
    setPutOff(true);
    void hideNudgeFor7Days(nudgeId, getSellerId());
    zentiqTargets.target(nudgeTargets.remindLater, '').click();
  };
  return (
    <KeptRoom name="nudge" isWaiting={false} hasFailed={Boolean(error)}>
      {nudge && (
        <Row align="flex-start" spacing={12} style={styles.frame}>
          {nudge.image_url ? (
            <ImageIcon source={{uri: nudge.image_url}} width={64} height={64} />
          ) : null}
          <Column flex={1} spacing={8}>
            <Text fontWeight="bold">{nudge.header}</Text>
            <Text type={TextType.CAPTION}>{nudge.description}</Text>
            <Row justify="space-between" wrap="wrap">
              <Button
                size="sm"
                variant="outline"
                loading={action.busy}
                style={styles.action}
                onPress={() => void action.run(nudge)}>
                {nudge.redirectionCta ?? 'Explore Now'}
              </Button>
              <Button size="sm" variant="text" onPress={() => putOff(nudge.nudgeId)}>
                Remind me later
              </Button>
            </Row>
          </Column>
        </Row>
      )}
    </KeptRoom>
  );
}

const styles = StyleSheet.create({
  frame: {padding: 12, backgroundColor: OvColors.OrangeExtraLight},
  // Two lines of text, and the buttons.
  awaited: {height: 126},
  action: {borderColor: OvColors.OrangeDark},
});
