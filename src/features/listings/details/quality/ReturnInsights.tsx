/*
 * Lists what buyers disliked and liked about a product as two runs of numbered cards, and opens
 * the advice for a dislike in an overlay. Insights and pros come from the tab's reply, the
 * listing's own data from the detail context. Viewing the insights is reported when a new reply
 * arrives, and opening the advice is reported on the press. The overlay gets its own close
 * function as onAdopt, so that accepting the advice also closes it.
 */
import {type ComponentType, useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {CardHeader, CardItem, OrderCardLayout} from '@/ui/display';
import {type IconProps, ThumbsDownIcon, ThumbsUpIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {useListingDetail} from '../ListingDetailContext';
import {type QualityCardData, type ReturnInsight} from './records';
import {report} from './report';
import {ReturnInsightsRecoModal} from './ReturnInsightsRecoModal';

interface InsightCardProps {
  /**
   * Counts from 1 and starts again for the likes.
   */
  place: number;
  title?: string | null;
  text?: string | null;
  /** Opens the advice, where there is some. */
  button?: string;
  onPress?: () => void;
}

/**
 * The button hangs on onPress alone, so a label without a handler shows nothing. An empty text
 * leaves out its whole item, not just the words.
 */
const CustomerInsightCard = ({place, title, text, button, onPress}: InsightCardProps) => (
  <OrderCardLayout style={styles.card}>
    <CardHeader>
      <Text type={TextType.SUBHEAD} fontWeight="bold">
        {`${place}. ${title ?? ''}`}
      </Text>
    </CardHeader>
    {text ? (
      <CardItem isLast>
        <Text>{text}</Text>
      </CardItem>
    ) : null}
    {onPress && (
      <Row style={styles.button}>
        <Button variant="outline" onPress={onPress}>
          {button}
        </Button>
      </Row>
    )}
  </OrderCardLayout>
);

interface HeadingProps {
  Icon: ComponentType<IconProps>;
  color: string;
  children: string;
}

/**
 * Icon and words share one colour, red for dislikes and green for likes.
 */
const Heading = ({Icon, color, children}: HeadingProps) => (
  <Row spacing={8} style={styles.heading}>
    <Icon color={color} />
    <Text role="heading" color={color} fontWeight="bold">
      {children}
    </Text>
  </Row>
);

interface ReturnInsightsProps {
  data: QualityCardData;
  grade: string;
}

/** What buyers hold against the product, with advice, and what they like. */
export function ReturnInsights({data, grade}: ReturnInsightsProps) {
  const {listingID, vertical, imageUrl, title} = useListingDetail();
  const insights = data.return_insights ?? [];
  const pros = data.customer_reviews?.pros ?? [];

  // Sends one report per insight, so an empty list sends none. RecoCTA follows the same test on
  // count as the button below, which keeps the report in line with what the seller could press. As
  // an effect event it reads the latest grade and listing without making them reasons to run
  // again.
  const reportShown = useEffectEvent(() =>
    insights.forEach(({reason_sub_reason, count, action}) =>
      report('VIEWED_INSIGHT_DETAILS', {
        Target: 'insight_card',
        Insight_Loaded: 'Yes',
        ListingId: listingID,
        Type: reason_sub_reason,
        RecoCTA: count ? reason_sub_reason : 'NO_CTA',
        RecoAction: action,
        LqsGrade: grade,
        Vertical: vertical,
      }),
    ),
  );
  // Tied to the identity of the reply: a plain re-render sends nothing more, while a reloaded
  // reply is a new object and is reported afresh.
  useEffect(() => reportShown(), [data]);

  // The sub-reason serves both as the key for the advice and as the type in the report, so the two
  // can be matched.
  const openAdvice = ({reason_sub_reason, cta_title}: ReturnInsight) => {
    const subReason = reason_sub_reason ?? '';
    report('CLICKED_ONINSIGHT_CARD_ON_QUALITY_TAB', {
      Target: 'insight_card',
      ListingId: listingID,
      Type: subReason,
      LqsGrade: grade,
    });
    void ask<void>(close => (
      <ReturnInsightsRecoModal
        listingID={listingID}
        vertical={vertical}
        imageUrl={imageUrl}
        title={title}
        subReason={subReason}
        goal={cta_title ?? ''}
        grade={grade}
        onAdopt={close}
      />
    ));
  };

  // An insight with a count of 0 or none has no advice and gets no handler, hence no button. An
  // empty cta_title falls back to the standard label too, which ?? would not do.
  return (
    <View>
      {insights.length > 0 && (
        <Heading Icon={ThumbsDownIcon} color={OvColors.Red8}>
          What customers didn’t like
        </Heading>
      )}
      {insights.map((insight, index) => (
        <CustomerInsightCard
          key={index}
          place={index + 1}
          title={insight.reason}
          text={insight.description}
          button={insight.cta_title || 'See suggestions'}
          onPress={insight.count ? () => openAdvice(insight) : undefined}
        />
      ))}
      {pros.length > 0 && (
        <Heading Icon={ThumbsUpIcon} color={OvColors.Green5}>
          What customers liked
        </Heading>
      )}
      {pros.map(({pivot, text}, index) => (
        <CustomerInsightCard key={index} place={index + 1} title={pivot} text={text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {backgroundColor: '#F6FAFF'},
  heading: {paddingVertical: 12},
  button: {paddingHorizontal: 12, paddingTop: 12},
});
