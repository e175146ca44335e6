import {GET_INSIGHTS, insightFilters} from '@/kits/insightSearch';
import {portalImage} from '@/ui/format';
import {FirstRows} from '../../frame/FirstRows';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {homepageTracker, labels} from '../../targets';
import {InsightsWidgetLoader} from '../insightRows/InsightsWidgetLoader';
import {SelectionDataItem} from '../insightRows/SelectionDataItem';
import {type PriceRecoRow, priceRecoRows} from './priceRecoRows';

const heading = {
  title: 'Price Recommendations',
  icon: portalImage('rupee-black.svg'),
};

const track = ({title, ctaLink}: PriceRecoRow) =>
  homepageTracker
    .target('', labels.PRICE_RECO_WIDGET, {
      Insight_title: title,
      Insight_category: ctaLink,
      source: 'hp-price-reco',
    })
    .click();

/** How many prices could be better, by the reason why. */
export function PriceRecoWidget() {
  const [{widgetParsedData: rows, loading, isAsked, error}, {retry}] = useGetWidgetData({
    query: GET_INSIGHTS,
    params: insightFilters,
    parser: priceRecoRows,
    lazy: true,
  });
  return (
    <Widget
      dataLoaded={Boolean(rows?.length)}
      loader={(loading || !isAsked) && <InsightsWidgetLoader />}
      waitsToBeSeen={!isAsked}
      error={error}
      onRefresh={retry}>
      <WidgetHeader {...heading} isNew />
      <FirstRows
        {...heading}
        keyword="action"
        rows={(rows ?? []).map(row => (
          <SelectionDataItem key={row.ctaLink} data={row} trackEvent={() => track(row)} />
        ))}
      />
    </Widget>
  );
}
