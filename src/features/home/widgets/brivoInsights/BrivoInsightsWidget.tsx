import {appLink} from '@/runtime/links';
import {portalImage} from '@/ui/format';
import {Widget} from '../../frame/Widget';
import {WidgetBottomSheet} from '../../frame/WidgetBottomSheet';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {labels, reportClick} from '../../targets';
import {SelectionDataItem} from '../insightRows/SelectionDataItem';
import {useCustomerInsights} from './customers/useCustomerInsights';
import {useFunnelInsights} from './funnel/useFunnelInsights';
import {useSearchInsights} from './searches/useSearchInsights';

const icon = portalImage('lightbulb-outline.svg');
const EXPLORE = 'Explore BRIVO Seller Insights';
const ITEMS_TO_DISPLAY = 2;

const track = (params: object) => reportClick(labels.BRIVO_INSIHGT_WIDGET, params);

/** A taste of the insights page: how buyers came to the shop, who they are and what they look for. */
export function BrivoInsightsWidget() {
  const funnel = useFunnelInsights();
  const customers = useCustomerInsights();
  const searches = useSearchInsights();
  const sources = [funnel, customers, searches];
  const rows = sources.flatMap<(typeof customers.rows)[number]>(source => source.rows);
  const {featured} = customers;
  const link = appLink(
    'growth/seller-insights',
    featured ? {selectedAspVertical: featured} : undefined,
  );

  const refetch = () => {
    void funnel.retry();
    void customers.retry();
  };

  return (
    <Widget dataLoaded={rows.length > 0} requests={sources} onRefresh={refetch}>
      <WidgetHeader title="BRIVO Seller Insights" icon={icon} isNew />
      {rows.slice(0, ITEMS_TO_DISPLAY).map(({key, ...row}) => (
        <SelectionDataItem
          key={key}
          data={{...row, ctaLink: link}}
          trackEvent={() => track({Insight_type: key, Insight_category: link})}
        />
      ))}
      <WidgetBottomSheet
        showMoreCta={EXPLORE}
        redirectTo={link}
        trackEvent={() => track({title: EXPLORE, link})}
      />
    </Widget>
  );
}
