/*
 * Sums up a listing's rating and returns in one sentence and opens the comparison with other
 * sellers. The figures are worked out once from the comparison and the grade details, then shared
 * by the sentence, the usage report and the comparison, so that the three agree. The sentence
 * tells of changes since last week when at least one of them is an improvement, and otherwise
 * gives the present figures.
 */
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Column, Row} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {useListingDetail} from '../ListingDetailContext';
import {CompareRatings} from './CompareRatings';
import {
  type Figures,
  figuresOf,
  lastWeekOf,
  NOT_ENOUGH_ORDERS,
  NOT_ENOUGH_RATINGS,
  twoDecimals,
} from './figures';
import {QualityPicture} from './QualityPicture';
import {type LqsComparison, type LqsGradeDetail} from './records';
import {report} from './report';

/**
 * A falling figure brings its own minus sign, so just the plus has to be added.
 */
const signed = (change: number) => (change > 0 ? `+${change}` : String(change));

const Change = ({text, isGood}: {text: string; isGood: boolean}) => (
  <Text type={TextType.CAPTION} color={isGood ? OvColors.Green5 : OvColors.Red8}>
    {text}
  </Text>
);

interface SummaryProps {
  figures: Figures;
  /**
   * Follows whatever lastWeekOf returns, so the two can't drift apart.
   */
  lastWeek: ReturnType<typeof lastWeekOf>;
}

/** Good news come as news; anything else as the figures themselves. */
function Summary({figures: {rating, returns}, lastWeek}: SummaryProps) {
  // Both must be missing for this sentence. With one of them known, the code goes on and treats
  // the other as unchanged.
  if (rating === NOT_ENOUGH_RATINGS && returns === NOT_ENOUGH_ORDERS) {
    return 'This listing does not have enough ratings and orders delivered';
  }
  // A figure that is a text, or has no value from last week, counts as no change and so drops out
  // of the sentence. Rounding comes after the subtraction because 4.3 - 4.1 leaves a
  // floating-point tail that would otherwise be printed.
  const changeOf = (figure: Figures['rating'], before?: number | null) =>
    typeof figure === 'number' && typeof before === 'number' ? twoDecimals(figure - before) : 0;
  const stars = changeOf(rating, lastWeek.rating);
  const percent = changeOf(returns, lastWeek.returns);
  // Neither more stars nor fewer returns, so there is no good news to tell. A rating up by 0.2
  // with returns up by 1 doesn't stop here: both changes are then shown, the first in green and
  // the second in red.
  if (stars <= 0 && percent >= 0) {
    return `Your current rating is ${twoDecimals(rating)}/5 & customer returns % is ${twoDecimals(returns)}%`;
  }
  // The parts that didn't change are left out, and the "&" appears just between two that did. For
  // returns a minus is the good direction, hence the opposite test for the colour.
  return (
    <>
      Change since last week:{' '}
      {stars !== 0 && (
        <>
          <Change text={signed(stars)} isGood={stars > 0} /> stars in ratings{' '}
        </>
      )}
      {stars !== 0 && percent !== 0 && '& '}
      {percent !== 0 && (
        <>
          <Change text={`${signed(percent)}%`} isGood={percent < 0} /> in returns
        </>
      )}
    </>
  );
}

interface RatingReturnsProps {
  detail: LqsGradeDetail;
  comparison: LqsComparison;
}

/** The two figures behind the grade, and the way to those of others. */
export function RatingReturns({detail, comparison}: RatingReturnsProps) {
  const {imageUrl, title} = useListingDetail();
  const figures = figuresOf(comparison, detail);

  const compare = () => {
    report('SHOW_COMPARISON_WITH_TOP_COMPETITORS', {
      ListingId: comparison.metrics?.[0]?.listing_id,
      LqsGrade: detail.lqs_grade,
      Ratings_benchmark_value: detail.ratings_bm,
      Ratings_value: figures.rating,
      Returns_benchmark_value: detail.returns_bm,
      Returns_value: figures.returns,
    });
    // The photo and the title are handed over as props because CompareRatings doesn't read the
    // detail context itself.
    void ask(() => (
      <CompareRatings
        figures={figures}
        detail={detail}
        comparison={comparison}
        imageUrl={imageUrl}
        title={title}
      />
    ));
  };

  return (
    <Column spacing={12} align="flex-start">
      <Row spacing={8}>
        <QualityPicture name="SealCheck" size={24} />
        <Text type={TextType.SUBHEAD} style={styles.formula}>
          Quality = Customer Ratings + Returns %
        </Text>
      </Row>
      <Text type={TextType.CAPTION}>
        <Summary figures={figures} lastWeek={lastWeekOf(comparison)} />
      </Text>
      <Button variant="text" style={styles.button} onPress={compare}>
        Show Comparison With Top Competitors
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create({
  formula: {flexShrink: 1},
  button: {paddingHorizontal: 0},
});
