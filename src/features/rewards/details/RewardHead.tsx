import {type ReactNode} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Photo} from '@/ui/display';
import {remoteImage} from '@/ui/format';
import {RenderHTML} from '@/ui/html';
import {CheckCircle, ErrorIcon, InfoIcon} from '@/ui/icons';
import {Column, Flex, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {hasBadges, RewardBadges} from '../shared/RewardBadges';
import {RewardDates} from '../shared/RewardDates';
import {type RewardDetails} from './requests.types';

/** What a reward is, what it has brought, and what the server has to say of it now. */
export function RewardHead({reward}: {reward: RewardDetails}) {
  const [{theme}] = useTheme();
  const summary = reward.reward_summary;
  const callout = reward.rewards_callout_info;
  if (!summary) return null;
  return (
    <Column style={{backgroundColor: theme.container.lightBackground}}>
      {hasBadges(summary) && (
        <Row style={styles.padded}>
          <RewardBadges summary={summary} />
        </Row>
      )}
      {summary.image ? <Photo source={{uri: summary.image}} style={styles.picture} /> : null}
      <Column spacing={4} style={styles.padded}>
        <Text fontWeight="500">{summary.name}</Text>
        <RewardDates summary={summary} />
      </Column>
      {summary.payout_text ? (
        <Row spacing={12} style={[styles.padded, {backgroundColor: theme.svgIcon.content.success}]}>
          <Image source={partyPopper} style={styles.popper} />
          <Flex>
            <Text fontWeight="600" color={theme.text.light}>
              {`Congratulations! Reward of ${summary.payout_text} so far!`}
            </Text>
            {summary.payout_disclaimer_text ? (
              <Text type={TextType.CAPTION_SMALL} color={theme.text.light}>
                {summary.payout_disclaimer_text}
              </Text>
            ) : null}
          </Flex>
        </Row>
      ) : null}
      {callout?.text ? <Callout type={callout.type} html={callout.text} /> : null}
    </Column>
  );
}

const partyPopper = {uri: remoteImage('party-popper.png')};

function Callout({type, html}: {type: string | null; html: string}) {
  const [{theme}] = useTheme();
  const {container, core, text} = theme;
  const looks: Record<string, {ground: string; icon: ReactNode} | undefined> = {
    warning: {
      ground: container.yellowLightBackground,
      icon: <InfoIcon size={20} color={text.warning} />,
    },
    error: {ground: container.redLightBackground, icon: <ErrorIcon size={20} />},
    success: {ground: core.success, icon: <CheckCircle size={20} />},
  };
  const look = looks[type ?? ''];
  return (
    <Row
      spacing={12}
      style={[styles.padded, {backgroundColor: look?.ground ?? container.lightBackground}]}>
      {look?.icon}
      <Flex>
        <RenderHTML html={html} />
      </Flex>
    </Row>
  );
}

const styles = StyleSheet.create({
  padded: {padding: 12},
  picture: {width: '100%', minHeight: 178, resizeMode: 'cover'},
  popper: {width: 28, height: 28},
});
