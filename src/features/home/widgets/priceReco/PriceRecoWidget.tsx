import {GET_INSIGHTS, insightFilters} from '@/kits/insightSearch';
import {portalImage} from '@/ui/format';
import {FirstRows} from '../../frame/FirstRows';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {labels, reportClick} from '../../targets';
import {SelectionDataItem} from '../insightRows/SelectionDataItem';
import {type PriceRecoRow, priceRecoRows} from './priceRecoRows';

const heading = {
  title: 'Price Recommendations',
  icon: portalImage('rupee-black.svg'),
};

const track = ({title, ctaLink}: PriceRecoRow) =>
  reportClick(labels.PRICE_RECO_WIDGET, {
    Insight_title: title,
    Insight_category: ctaLink,
    source: 'hp-price-reco',
  });

/** How many prices could be better, by the reason why. */
export function PriceRecoWidget() {
  const [request, {retry}] = useGetWidgetData({
    query: GET_INSIGHTS,
    params: insightFilters,
    parser: priceRecoRows,
  });
  const rows = request.widgetParsedData ?? [];
  return (
    <Widget dataLoaded={rows.length > 0} requests={[request]} onRefresh={retry}>
      <WidgetHeader {...heading} isNew />
      <FirstRows
        {...heading}
        keyword="action"
        rows={rows.map(row => (
          <SelectionDataItem key={row.ctaLink} data={row} trackEvent={() => track(row)} />
        ))}
      />
    </Widget>
  );
}
