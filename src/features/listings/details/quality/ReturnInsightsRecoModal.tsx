/*
 * Shows what other sellers did about one reason for returns and lets the seller promise to do the
 * same. The advice is loaded for the vertical, the sub-reason and the listing, and the scrolling
 * part shows a loader, a failure with a retry, or the suggestions. Accepting records the adoption,
 * reports it and then calls onAdopt, with which the opener closes the overlay.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {DividerComponent, Failure, Loader, OrderCardLayout} from '@/ui/display';
import {shortRupees} from '@/ui/format';
import {Flex, Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {AppDimens} from '@/ui/theme';
import {ProductLabel} from './ProductLabel';
import {QualityPicture} from './QualityPicture';
import {type LqsRecoSuggestions} from './records';
import {report} from './report';
import {fetchLqsRecoSuggestions, updateLqsRecoAdoption} from './requests';

interface ReturnInsightsRecoModalProps {
  listingID: string;
  vertical?: string | null;
  /** Why the product comes back. */
  subReason: string;
  /** What the advice is good for. */
  goal: string;
  grade: string;
  imageUrl?: string;
  title?: string | null;
  /**
   * Called without waiting for the adoption to be recorded, so it must not rely on that having
   * worked.
   */
  onAdopt: () => void;
}

/**
 * A missing or zero amount drops the sentence about savings, and a missing list leaves just that
 * sentence. The suggestions have no id of their own, so they are keyed by their place in the
 * reply.
 */
const Suggestions = ({amount_saved, recommendations}: LqsRecoSuggestions) => (
  <>
    {amount_saved ? (
      <Text numberOfLines={2}>
        {`Top sellers have saved ${shortRupees(amount_saved)} by taking the following actions to improve fabric quality`}
      </Text>
    ) : null}
    {recommendations?.map(({title, details}, index) => (
      <OrderCardLayout key={index} style={styles.card}>
        <Row align="flex-start" spacing={12} style={styles.padded}>
          <QualityPicture name="CheckCircle" size={20} />
          <Flex style={styles.words}>
            <Text fontWeight="bold">{title}</Text>
            <Text>{details}</Text>
          </Flex>
        </Row>
      </OrderCardLayout>
    ))}
  </>
);

/** What other sellers did about a reason for returns. The seller can tell that it will be done. */
export function ReturnInsightsRecoModal({
  listingID,
  vertical,
  subReason,
  goal,
  grade,
  imageUrl,
  title,
  onAdopt,
}: ReturnInsightsRecoModalProps) {
  // The order of the arguments is that of fetchLqsRecoSuggestions: the vertical comes first and
  // the listing last, unlike in updateLqsRecoAdoption, which starts with the listing.
  const advice = useLoadOnce(fetchLqsRecoSuggestions, vertical, subReason, listingID);

  const adopt = () => {
    // Only for the marketplace's own count: nothing on the page depends on the answer.
    void updateLqsRecoAdoption(listingID, subReason);
    report('RECOMMENDATION_ADOPTION', {
      ListingId: listingID,
      LqsGrade: grade,
      RecoModalAction: 'ACKNOWLEDGED',
      Vertical: vertical,
      InsightType: subReason,
    });
    // Comes last, once the request and the report are on their way, because it takes this
    // component off the screen.
    onAdopt();
  };

  // The foot stands outside the scroll view, so the button stays in reach however long the
  // suggestions are.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <OverlayTitle type={TextType.SUBHEAD} fontWeight="bold">
          {`How to ${goal}`}
        </OverlayTitle>
        <ProductLabel imageUrl={imageUrl} title={title} />
        {advice.loading && (
          <View style={styles.loader}>
            <Loader />
          </View>
        )}
        {advice.error && <Failure onRetry={advice.reload} />}
        {advice.data && <Suggestions {...advice.data} />}
      </ScrollView>
      <DividerComponent />
      <View style={styles.foot}>
        <Button fullWidth onPress={adopt}>
          I will Apply These Suggestions
        </Button>
      </View>
    </>
  );
}

/**
 * The loader's fixed height keeps room for it under the title while the advice is on its way.
 */
const styles = StyleSheet.create({
  content: {paddingHorizontal: AppDimens.Padding, gap: 12},
  padded: {paddingHorizontal: AppDimens.Padding},
  card: {backgroundColor: '#F6FAFF'},
  words: {gap: 12},
  loader: {height: 100},
  foot: {paddingHorizontal: AppDimens.Padding, paddingBottom: AppDimens.Padding},
});
