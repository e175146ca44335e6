import {StyleSheet} from 'react-native';
import {CardLayout, ListingsCard, Photo, TextLoader} from '@/ui/display';
import {ChevronRight, MoreVerticalIcon} from '@/ui/icons';
import {Column, Row, TouchArea} from '@/ui/layout';
import {AnchoredMenu} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';
import {hasBadges, RewardBadges} from '../shared/RewardBadges';
import {RewardDates} from '../shared/RewardDates';
import {type RewardSummary} from '../shared/requests.types';
import {BookmarkButton} from './BookmarkButton';
import {useRewardMarks} from './useRewardMarks';

interface RewardCardProps {
  id: string;
  summary: RewardSummary;
  onPress: () => void;
}

export function RewardCard({id, summary, onPress}: RewardCardProps) {
  const [{theme}] = useTheme();
  return (
    <TouchArea onPress={onPress}>
      <CardLayout style={styles.card}>
        {hasBadges(summary) && (
          <Row justify="space-between">
            <RewardBadges summary={summary} />
            {summary.status === 'AVAILABLE' && <Marks id={id} summary={summary} />}
          </Row>
        )}
        <Row align="flex-start" spacing={12}>
          <Column flex={2} spacing={4}>
            <Text role="button" fontWeight="500" onPress={onPress}>
              {summary.name}
            </Text>
            <Text type={TextType.CAPTION_SMALL} color={OvColors.BlackLight}>
              {`ID: ${id}`}
            </Text>
          </Column>
          {summary.image ? <Photo source={{uri: summary.image}} style={styles.picture} /> : null}
        </Row>
        <Row justify="space-between" spacing={8}>
          <RewardDates summary={summary} />
          <ChevronRight size={12} color={theme.core.primary} />
        </Row>
      </CardLayout>
    </TouchArea>
  );
}

/** What the seller thinks of a reward that is open: to keep in mind, or not to see again. */
function Marks({id, summary}: {id: string; summary: RewardSummary}) {
  const saving = useRewardMarks(id);
  const dismissing = useRewardMarks(id);
  const isDismissed = summary.not_interested ?? false;
  return (
    <Row>
      <BookmarkButton
        isSaved={summary.saved ?? false}
        busy={saving.busy}
        onPress={() => void saving.run({saved: !summary.saved})}
      />
      <AnchoredMenu
        items={[{label: isDismissed ? 'Remove From Not Interested' : 'Not Interested'}]}
        onSelect={() => void dismissing.run({not_interested: !isDismissed})}
        renderButton={open => (
          <MoreVerticalIcon
            color={OvColors.BlackLight}
            aria-busy={dismissing.busy}
            onPress={open}
            touchableStyle={styles.menu}
          />
        )}
      />
    </Row>
  );
}

export const RewardCardsLoader = () =>
  ['first', 'second'].map(card => (
    <ListingsCard key={card}>
      <Column spacing={12} aria-busy>
        <TextLoader chars={10} />
        <TextLoader style={styles.pictureLoader} />
        <TextLoader chars={20} />
        <TextLoader chars={10} />
      </Column>
    </ListingsCard>
  ));

const styles = StyleSheet.create({
  card: {gap: 16},
  picture: {flex: 1, height: 96, borderRadius: 4, resizeMode: 'cover'},
  menu: {minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  pictureLoader: {width: '100%', height: 100, borderRadius: 1},
});
