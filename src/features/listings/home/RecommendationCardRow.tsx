import {StyleSheet, View} from 'react-native';
import {DividerComponent} from '@/ui/display';
import {Chevron, ChevronRight, ImageIcon} from '@/ui/icons';
import {Flex, Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {CountTiles} from './CountTiles';
import {type RecommendationCard, type RecommendationPanel} from './requests';
import {leadsOn} from './useCardLinks';

interface RecommendationCardRowProps {
  card: RecommendationCard;
  isNew?: boolean;
  expanded?: boolean;
  onPress: () => void;
  onPanelPress?: (panel: RecommendationPanel) => void;
}

/** Something that would sell more. It leads on, or opens to show the listings it is about. */
export function RecommendationCardRow({
  card,
  isNew = false,
  expanded = false,
  onPress,
  onPanelPress,
}: RecommendationCardRowProps) {
  const {description, imageUrl} = card;
  const title = card.title || card.key;
  const panels = card.panels ?? [];
  const opens = panels.length > 0 && !leadsOn(card);
  return (
    <View style={styles.card}>
      <Touchable
        aria-label={title}
        aria-expanded={opens ? expanded : undefined}
        onPress={onPress}
        style={styles.header}>
        {imageUrl ? (
          <ImageIcon source={{uri: imageUrl}} width={60} height={60} style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.disc]} />
        )}
        <Flex>
          <Row justify="flex-start">
            <Text type={TextType.SUBHEAD} color={OvColors.Black} style={styles.title}>
              {title}
            </Text>
            {isNew && (
              <View style={styles.tag}>
                <Text type={TextType.CAPTION} style={styles.tagText}>
                  NEW
                </Text>
              </View>
            )}
          </Row>
          <Row justify="space-between">
            <Text>{card.subTitle || 'By Orvanta Intelligence'}</Text>
            {opens ? (
              <Chevron isOpen={expanded} color={OvColors.Blue} />
            ) : (
              <ChevronRight size={12} color={OvColors.Blue} />
            )}
          </Row>
        </Flex>
      </Touchable>
      {expanded && (
        <>
          <DividerComponent style={styles.line} />
          <View style={styles.body}>
            {description ? (
              <Text color={OvColors.Black} style={styles.line}>
                {description}
              </Text>
            ) : null}
            <CountTiles
              tiles={panels.map(panel => ({
                label: panel.title || panel.key,
                value: panel.value,
                onPress: () => onPanelPress?.(panel),
              }))}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  header: {flexDirection: 'row', alignItems: 'center', padding: 12, paddingTop: 16},
  picture: {marginRight: 12},
  disc: {width: 60, height: 60, borderRadius: 30, backgroundColor: OvColors.Gray1},
  title: {flexShrink: 1},
  tag: {
    marginLeft: 8,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: OvColors.YellowOrangeDark,
  },
  tagText: {lineHeight: 24, color: OvColors.White},
  line: {marginHorizontal: 12},
  body: {paddingTop: 12},
});
