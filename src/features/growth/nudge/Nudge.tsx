import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {zentiqTargets} from '@/kits/recommendations';
import {useGQLQuery} from '@/runtime/graphql';
import {getSellerData} from '@/runtime/stores';
import {Button} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {ImageIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getHiddenNudges, hideNudgeFor7Days} from './hiddenNudges';
import {GET_NUDGE_DATA} from './requests';
import {nudgeTargets} from './targets';
import {useNudgeAction} from './useNudgeAction';

const getSellerId = () => getSellerData()?.seller_id ?? '';

/** Invites the seller to a paid plan, unless there is none to offer or the seller has put it off. */
export function Nudge() {
  const [isPutOff, setPutOff] = useState(false);
  const [{data, loading}, {fetch}] = useGQLQuery(GET_NUDGE_DATA, {
    lazy: true,
    onCompleted: reply => {
      if (reply.metrics_monetisationPlansNudge) zentiqTargets.target(nudgeTargets.load).show();
    },
  });
  const ask = useEffectEvent(async () => {
    const dismissedNudges = await getHiddenNudges(getSellerId());
    void fetch({context: 'new_zt', dismissedNudges});
  });
  useEffect(() => void ask(), []);
  const action = useNudgeAction();

  const nudge = data?.metrics_monetisationPlansNudge;
  if (isPutOff || (!nudge && !loading)) return null;
  if (!nudge) {
    return (
      <View style={styles.frame}>
        <Loader size="small" color={OvColors.White} />
      </View>
    );
  }
  const putOff = () => {
    setPutOff(true);
    void hideNudgeFor7Days(nudge.nudgeId, getSellerId());
    zentiqTargets.target(nudgeTargets.remindLater, '').click();
  };
  return (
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
          <Button size="sm" variant="text" onPress={putOff}>
            Remind me later
          </Button>
        </Row>
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create({
  frame: {padding: 12, backgroundColor: OvColors.OrangeExtraLight},
  action: {borderColor: OvColors.OrangeDark},
});
