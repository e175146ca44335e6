/*
 * Shows a listing's quality grade, its rating and returns, the sales lost over them, and advice
 * from buyers. The grade and the advice come with the tab's reply, while the comparison and the
 * loss are loaded here by listing. The first load of the comparison holds back the whole tab;
 * after a retry just its own part waits. The comparison then goes to RatingReturns, and the
 * reply's insights go to ReturnInsights.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useLoad} from '@/runtime/net';
import {DividerComponent, Failure, Loader} from '@/ui/display';
import {shortRupees} from '@/ui/format';
import {Column, Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {useListingDetail} from '../ListingDetailContext';
import {GradeScale} from './GradeScale';
import {QualityPicture} from './QualityPicture';
import {RatingReturns} from './RatingReturns';
import {type QualityCardData} from './records';
import {fetchLqsComparison, fetchLqsGmvLoss, lossOf} from './requests';
import {ReturnInsights} from './ReturnInsights';

const heading = 'Quality details and insights for this listing';

/**
 * Names an amount from 100 upwards; below that a sentence stands in for it, worded more mildly for
 * the two upper grades. So 99 gives the sentence and 100 the amount, whatever the grade.
 */
function Loss({amount, grade}: {amount: number; grade: string}) {
  const isGood = grade === 'Excellent' || grade === 'Good';
  const smallLoss = isGood
    ? "Quality is impacting this product's visibility & sales"
    : 'Listing has GMV loss due to quality issues & lower search visibility';
  return (
    <Row spacing={12}>
      <QualityPicture name="trendingDown" size={20} />
      <Flex>
        {amount < 100 ? (
          <Text>{smallLoss}</Text>
        ) : (
          <Text>
            Approximate GMV loss due to quality issues:
            <Text color={OvColors.Red8}>{` ${shortRupees(amount, 2)}`}</Text>
          </Text>
        )}
      </Flex>
    </Row>
  );
}

const Waiting = () => (
  <View style={styles.loader}>
    <Loader />
  </View>
);

/** How good the listing is, what that costs the seller, and what would make it better. */
export function QualityTab({reply: data}: {reply: QualityCardData}) {
  const {listingID, fulfilmentType} = useListingDetail();
  const comparison = useLoad(fetchLqsComparison, listingID, fulfilmentType);
  // Not waited for: the rest of the tab is drawn while this loads, and its failure has no message
  // of its own.
  const loss = useLoad(fetchLqsGmvLoss, listingID);
  /** From then on the rest of the tab stays while the comparison is asked for. */
  const [isRetried, setRetried] = useState(false);
  // The hooks above must stay ahead of this return, since React needs them to run in the same
  // order on each render.
  if (comparison.loading && !isRetried) return <Waiting />;

  const retry = () => {
    // Set along with the reload, or the loading state would swap the whole tab for the loader
    // again and the seller would lose their place.
    setRetried(true);
    void comparison.reload();
  };

  const detail = data.lqs_grade_details_list?.[0] ?? {};
  const grade = detail.lqs_grade ?? '';
  // No grade details, or details without a grade, mean that there is nothing to put on the scale
  // or to compare, so a short notice takes the place of the tab.
  if (!grade) {
    return (
      <Column spacing={8} style={styles.tab}>
        <Text>{heading}</Text>
        <Text>This listing is very new, quality related data has not been processed yet.</Text>
      </Column>
    );
  }
  // Decides on the introduction and the cards together, so that the call to reduce the loss
  // doesn't stand alone when the reply has neither insights nor pros.
  const hasAdvice = !!data.return_insights?.length || !!data.customer_reviews?.pros;
  return (
    <Column spacing={12} style={styles.tab}>
      <Text>{heading}</Text>
      <GradeScale grade={grade} />
      <DividerComponent />
      {comparison.data ? (
        <RatingReturns detail={detail} comparison={comparison.data} />
      ) : comparison.loading ? (
        <Waiting />
      ) : (
        <Failure
          inline
          message="The comparison with other products could not be loaded."
          onRetry={retry}
        />
      )}
      <DividerComponent />
      <Loss amount={lossOf(loss.data)} grade={grade} />
      <DividerComponent />
      {hasAdvice && (
        <>
          <Column spacing={8}>
            <Text>Reduce your loss due to quality issues, now!</Text>
            <Text fontWeight="bold">Customers insights and suggestions to improve</Text>
          </Column>
          <ReturnInsights data={data} grade={grade} />
        </>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  loader: {height: 100},
  tab: {
    padding: AppDimens.Padding,
    borderRadius: 8,
    backgroundColor: OvColors.White,
  },
});
