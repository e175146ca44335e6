import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {appLink} from '@/runtime/links';
import {portalImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {WidgetBottomSheet} from '../../frame/WidgetBottomSheet';
import {labels, reportClick} from '../../targets';
import {type Challenge} from './requests.types';
import {statusLooks} from './statusLooks';

const rewardIcons: Record<string, string | undefined> = {
  PDF: 'pdf_reward.svg',
  LUCKY_DRAW: 'luck_draw_reward.svg',
  MONETARY: 'monetary_reward.svg',
};

const tasksOf = ({identifier}: Challenge) =>
  appLink('gamification', {
    page: 'task_list',
    utm_source: 'homepage_widget',
    utm_medium: 'organic',
    utm_campaign: 'gamification',
    badgeId: identifier ?? '',
  });

export function ChallengeCard({challenge}: {challenge: Challenge}) {
  const [{theme, style}] = useTheme(styles);
  const [{style: looks}] = useTheme(statusLooks);
  const {title, description, icon, reward} = challenge;
  const status = looks[challenge.status ?? '']?.(challenge) ?? {};
  const {lost} = status;
  const badgeTint = lost?.tint ?? theme.text.warning;
  const rewardTitle = reward?.description?.title;
  const rewardIcon = rewardIcons[reward?.type ?? ''];

  const track = () =>
    reportClick(labels.GAMIFICATION_WIDGET, {
      badge_name: title ?? '',
      badge_reward: rewardTitle ?? '',
    });

  return (
    <>
      <View style={style.card}>
        <Row spacing={8}>
          {icon?.url && (
            <ImageIcon
              source={{uri: icon.url}}
              width={30}
              height={30}
              style={{tintColor: theme.text.warning}}
            />
          )}
          {icon?.text_url && (
            <Image
              source={icon.text_url}
              accessibilityLabel={title ?? undefined}
              contentFit="contain"
              contentPosition="left"
              style={style.title}
            />
          )}
          <Text type={TextType.CAPTION_SMALL} style={style.isNew}>
            New
          </Text>
        </Row>
        {description && <Text fontWeight="600">{description}</Text>}
        <View style={[style.status, status.box]}>
          {status.text && (
            <Row spacing={8}>
              {status.icon}
              <Text color={status.textColour} fontWeight="500" style={style.words}>
                {status.text}
              </Text>
            </Row>
          )}
          {title && (
            <Row spacing={8}>
              {icon?.url && (
                <ImageIcon
                  source={{uri: icon.url}}
                  width={20}
                  height={20}
                  style={{tintColor: badgeTint}}
                />
              )}
              <Text color={lost?.text} style={style.words}>{`Win "${title}" Badge`}</Text>
            </Row>
          )}
          {rewardTitle && (
            <Row spacing={8}>
              {rewardIcon && (
                <ImageIcon
                  source={{uri: portalImage(rewardIcon)}}
                  width={20}
                  height={20}
                  style={{tintColor: lost?.tint ?? theme.svgIcon.content.success}}
                />
              )}
              <Text color={lost?.text} style={style.words}>
                {rewardTitle}
              </Text>
            </Row>
          )}
        </View>
      </View>
      <WidgetBottomSheet
        showMoreCta="View Challenge"
        redirectTo={tasksOf(challenge)}
        trackEvent={track}
      />
    </>
  );
}

const styles = ({text}: Theme) =>
  StyleSheet.create({
    card: {gap: 12, paddingHorizontal: 16, paddingTop: 12},
    title: {flex: 1, height: 15},
    isNew: {
      marginLeft: 'auto',
      paddingHorizontal: 8,
      paddingVertical: 1,
      borderRadius: 8,
      overflow: 'hidden',
      color: text.light,
      backgroundColor: text.warning,
    },
    status: {gap: 8, padding: 12, borderRadius: 8},
    words: {flex: 1},
  });
