import {Fragment} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {type Optional, type RequestError} from '@/runtime/net';
import {CardLayout, Failure, RefreshFailure} from '@/ui/display';
import {shortRupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DivideIcon, EqualIcon} from './icons';
import {countText, percentText, ratioText} from './texts';

/** What ads have brought. Amounts in rupees, rates as fractions of one. */
export type AdFigures = Optional<{
  roi: number;
  revenue: number;
  adSpends: number;
  cvr: number;
  unitsSold: number;
  clicks: number;
  ctr: number;
  views: number;
}>;

interface Slot {
  title: string;
  value: (figures: AdFigures) => string;
}

const clicks: Slot = {title: 'Clicks', value: figures => countText(figures.clicks)};

/** Each an equation: a rate, and the two figures that it comes from. */
const tiles: readonly [Slot, Slot, Slot][] = [
  [
    {title: 'Overall ROI', value: figures => ratioText(figures.roi)},
    {title: 'Revenue', value: figures => shortRupees(figures.revenue)},
    {title: 'Ad Spends', value: figures => shortRupees(figures.adSpends)},
  ],
  [
    {title: 'Conversion Rate', value: figures => percentText(figures.cvr)},
    {title: 'Units Sold', value: figures => countText(figures.unitsSold)},
    clicks,
  ],
  [
    {title: 'Click through rate', value: figures => percentText(figures.ctr)},
    clicks,
    {title: 'Views', value: figures => countText(figures.views)},
  ],
];

const signs = [EqualIcon, DivideIcon];

const Tile = ({slots, figures}: {slots: (typeof tiles)[number]; figures: AdFigures}) => (
  <CardLayout style={styles.tile}>
    {slots.map(({title, value}, place) => {
      const Sign = signs[place];
      return (
        <Fragment key={title}>
          <Column align="center">
            <Text type={TextType.CAPTION} color={OvColors.Gray4}>
              {title}
            </Text>
            <Text color={OvColors.Black} fontWeight="bold">
              {value(figures)}
            </Text>
          </Column>
          {Sign && <Sign size={16} />}
        </Fragment>
      );
    })}
  </CardLayout>
);

interface PerformanceProps {
  loading?: boolean;
  error?: RequestError | null;
  data?: AdFigures | null;
  onRetry?: () => void;
}

/** What the ads have brought, in three tiles to be leafed through. */
export function Performance({loading, error, data, onRetry}: PerformanceProps) {
  const {width} = useWindowDimensions();
  const block = [styles.block, {width: width - 75}];
  const content = () => {
    if (loading) return tiles.map((_, index) => <Row key={index} style={block} />);
    if (error && !data) {
      return (
        <Failure
          inline
          message={error.message || 'Something went wrong while fetching data'}
          action="Retry"
          onRetry={onRetry}
          style={block}
        />
      );
    }
    if (data) {
      return tiles.map(slots => <Tile key={slots[0].title} slots={slots} figures={data} />);
    }
    return (
      <Row justify="center" style={block}>
        <Text>Data not available</Text>
      </Row>
    );
  };
  return (
    <>
      <RefreshFailure of={{error, data, reload: onRetry}} />
      <ScrollView
        horizontal
        tabIndex={0}
        aria-busy={loading}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.content}>
        {content()}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  content: {gap: 12, paddingHorizontal: 12},
  block: {height: 72, paddingHorizontal: 12, borderRadius: 8, backgroundColor: OvColors.Gray1},
  tile: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 72, marginVertical: 0},
});
