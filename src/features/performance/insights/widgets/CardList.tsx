/*
 * Lists a widget's cards, at first only as many as the server wants seen, with a toggle for the
 * others. CardList holds the folding and puts a callout above each card; InsightCard draws the
 * record itself with its picture, attributes and actions. Text put together from optional parts
 * goes through `joined`, which yields '' when no part is there, and empty text is not drawn.
 */
import {Fragment, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {openURL} from '@/runtime/links';
import {DividerComponent, Photo} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {Column, PressableRow, Row} from '@/ui/layout';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../../shared/card';
import {type InsightCardRecord, type InsightWidget} from '../requests';
import {LabelCallout} from './LabelCallout';
import {WidgetHeader} from './WidgetHeader';

/** The parts that are there; 0 is one of them. */
const joined = (parts: (string | number | null | undefined)[], separator: string) =>
  parts.filter(part => part === 0 || part).join(separator);

/** Cards such as the products that most buyers return. Further ones show at a press. */
export function CardList({widget}: {widget: InsightWidget}) {
  const [isFolded, setFolded] = useState(true);
  const cards = widget.cards ?? [];
  // A count of 0 or null becomes 1, so a folded list that has cards still shows one.
  const visible = widget.visible_count || 1;
  // Five cards with 2 visible leave 3, shown as "Show more (3)". At 0 or below the toggle is left
  // out.
  const more = cards.length - visible;
  // Within the map, `card` is a record and hides the imported style of that name, which the outer
  // View uses.
  return (
    <View style={card}>
      <WidgetHeader {...widget} />
      <DividerComponent />
      {(isFolded ? cards.slice(0, visible) : cards).map((card, index) => (
        <Fragment key={index}>
          <LabelCallout text={joined([card.primary_callout, card.secondary_callout], ' | ')} />
          <InsightCard card={card} />
          <DividerComponent />
        </Fragment>
      ))}
      {more > 0 && (
        <PressableRow justify="center" onPress={() => setFolded(!isFolded)} style={styles.toggle}>
          <Text fontWeight="bold" color={OvColors.Blue}>
            {isFolded ? `Show more (${more})` : 'Show less'}
          </Text>
        </PressableRow>
      )}
    </View>
  );
}

function InsightCard({card}: {card: InsightCardRecord}) {
  const picture = getUrl(card.image_url);
  const link = card.action_link;
  // Key "Size" with value 0 gives "Size:0", and a key alone gives "Size" without a colon. A null
  // attribute gives '', which the filter drops.
  const lines = (card.attributes ?? [])
    .map(attribute => joined([attribute?.key, attribute?.value], ':'))
    .filter(Boolean);
  // The actions stand outside the pressable row, so each has its own press apart from the card's
  // link. One without text is skipped.
  return (
    <>
      <PressableRow
        align="flex-start"
        spacing={12}
        onPress={link ? () => openURL(link) : undefined}
        style={styles.card}>
        {picture ? <Photo source={{uri: picture}} style={styles.picture} /> : null}
        <Column flex={1} spacing={4}>
          <Text type={TextType.SUBTITLE}>{card.title}</Text>
          <Text>{card.sub_title}</Text>
          {lines.map((line, index) => (
            <Text key={index} color={OvColors.BlackLight}>
              {line}
            </Text>
          ))}
        </Column>
      </PressableRow>
      <Row style={styles.actions}>
        {card.actions?.map((action, index) =>
          action?.action_text ? (
            <PressableText
              key={index}
              role="link"
              color={OvColors.Blue}
              onPress={() => openURL(action.action_link)}>
              {action.action_text}
            </PressableText>
          ) : null,
        )}
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  card: {padding: 12},
  picture: {width: 96, height: 96},
  // The first action stands at the right edge.
  actions: {flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 24, paddingHorizontal: 12},
  toggle: {minHeight: 44},
});
