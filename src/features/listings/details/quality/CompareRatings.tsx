/*
 * Sets a listing's rating and returns beside its goals, beside what the next grade asks for, and
 * beside similar products of other sellers. The three sections get the same props and reduce their
 * data to a value, a base for the bar, and for the listing itself a colour and a weekly change,
 * which RatingsCard then draws. Nothing is fetched here: the caller hands over the comparison
 * along with figures already worked out from it.
 */
import {type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {LQS_GRADES} from '@/kits/listings';
import {CardHeader, DividerComponent, OrderCardLayout, StatusBadge} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {
  colourBesideGoal,
  type Figure,
  type Figures,
  goalsOf,
  lastWeekOf,
  twoDecimals,
} from './figures';
import {ProductLabel} from './ProductLabel';
import {RatingsCard} from './RatingsCard';
import {type LqsComparison, type LqsGradeDetail} from './records';

interface CompareRatingsProps {
  /** The listing's own, as they stand for it. */
  figures: Figures;
  detail: LqsGradeDetail;
  comparison: LqsComparison;
  imageUrl?: string;
  title?: string | null;
}

/**
 * The step up from a grade. Excellent is left out on purpose of the lookup: a grade without an
 * entry has no next level, and NextLevel then draws nothing.
 */
const nextGrades: Readonly<Record<string, string | undefined>> = {
  Bad: 'Average',
  Average: 'Good',
  Good: 'Excellent',
};

/**
 * A figure can also be a text that says there is not enough data; that text passes through
 * untouched so that it can be shown as it is.
 */
const rounded = (figure: Figure): Figure =>
  typeof figure === 'number' ? twoDecimals(figure) : figure;

/** NaN, which draws no bar, where one of them isn't known. */
const larger = (one: number, other?: number | null) => Math.max(one, other ?? NaN);

const Card = ({title, children}: {title: string; children: ReactNode}) => (
  <OrderCardLayout>
    <CardHeader>
      <Text role="heading" color={OvColors.BlackLight} fontWeight="500">
        {title}
      </Text>
    </CardHeader>
    <View style={styles.content}>{children}</View>
  </OrderCardLayout>
);

function ThisListing({figures, detail, comparison, imageUrl, title}: CompareRatingsProps) {
  const goals = goalsOf(detail.lqs_grade ?? '', comparison);
  const lastWeek = lastWeekOf(comparison);
  const [rating, returns] = [rounded(figures.rating), rounded(figures.returns)];
  // The same two figures again, this time for sums and bars, where the display values above won't
  // do because they may be texts.
  const [stars, percent] = [twoDecimals(figures.rating), twoDecimals(figures.returns)];
  const starsGained = stars - twoDecimals(lastWeek.rating);
  // Taken the other way round than the rating, so that a gain is good news in both: returns of 9%
  // last week and 8% now save 1, which counts as better.
  const returnsSaved = twoDecimals(lastWeek.returns) - percent;
  // Equal figures give undefined, and the card then shows no triangle.
  const changeOf = (gain: number) => (gain > 0 ? 'better' : gain < 0 ? 'worse' : undefined);
  // The larger of figure and goal is the full bar, so no bar outgrows it: 4.1 stars against a goal
  // of 4.3 fill about 95%, 4.5 stars fill it whole. For returns both sides are negated, which
  // turns "lower is better" into "higher is better" for colourBesideGoal: 8% against a goal of 10%
  // is -8 against -10, which is 2 above and within the 2.5 that still counts as near.
  return (
    <Card title="This listing">
      <ProductLabel imageUrl={imageUrl} title={title} />
      <RatingsCard
        rating={{
          value: rating,
          base: larger(stars, goals.rating),
          change: changeOf(starsGained),
          colour: colourBesideGoal(stars, goals.rating, 0.2),
        }}
        returns={{
          value: returns,
          base: larger(percent, goals.returns),
          change: changeOf(returnsSaved),
          // The fewer returns, the better.
          colour: colourBesideGoal(-percent, -goals.returns, 2.5),
        }}
      />
    </Card>
  );
}

function NextLevel({detail, comparison}: CompareRatingsProps) {
  const grade = detail.lqs_grade ?? '';
  const next = nextGrades[grade];
  if (!next) return null;
  // For the grades that get this far, the goals are the averages of the next band, not the best of
  // other sellers, which goalsOf keeps for Excellent.
  const goals = goalsOf(grade, comparison);
  const [rating, returns] = [twoDecimals(goals.rating), twoDecimals(goals.returns)];
  return (
    <Card title="Benchmark to Reach Next Level">
      <Row>
        <StatusBadge type={LQS_GRADES[grade]?.badge}>{next}</StatusBadge>
      </Row>
      <RatingsCard
        rating={{value: rating, base: larger(rating, detail.ratings_bm)}}
        returns={{value: returns, base: larger(returns, detail.returns_bm)}}
      />
    </Card>
  );
}

const SimilarProducts = ({detail, comparison}: CompareRatingsProps) => (
  <Card title="3 Similar Products with “Excellent” Quality by Other Sellers">
    {(comparison.similar_listings_details ?? []).map(({title, image_url, metrics}, index) => {
      // A product without metrics still gets its row; the empty object just leaves both measures
      // undefined. The bars are drawn against the benchmarks of this listing's grade details, so
      // that the products can be compared with one another.
      const {act_ratings, act_returns} = metrics?.[0] ?? {};
      const [rating, returns] = [twoDecimals(act_ratings?.value), twoDecimals(act_returns?.value)];
      return (
        <View key={index} style={styles.product}>
          {index > 0 && <DividerComponent />}
          <ProductLabel imageUrl={image_url?.['40x40']} title={title} />
          <RatingsCard
            rating={{value: rating, base: larger(rating, detail.ratings_bm)}}
            returns={{value: returns, base: larger(returns, detail.returns_bm)}}
          />
        </View>
      );
    })}
  </Card>
);

/** The listing beside what its next grade asks for, and beside the best of other sellers. */
export const CompareRatings = (props: CompareRatingsProps) => (
  <>
    <Text type={TextType.SUBHEAD} fontWeight="bold" style={styles.title}>
      Compare ratings & returns with competitors
    </Text>
    <ScrollView contentContainerStyle={styles.cards}>
      <ThisListing {...props} />
      <NextLevel {...props} />
      <SimilarProducts {...props} />
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  title: {paddingHorizontal: AppDimens.Padding, paddingBottom: 12},
  cards: {paddingHorizontal: AppDimens.Padding, paddingBottom: 12, gap: 4},
  content: {paddingHorizontal: AppDimens.Padding, gap: 12},
  product: {gap: 12},
});
