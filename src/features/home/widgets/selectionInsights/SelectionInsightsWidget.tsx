import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelectionCard} from '@/kits/selectionCard';
import {useDCSConfig} from '@/runtime/remote';
import {useToday} from '@/ui/dates/useToday';
import {Carousel} from '../../carousel/Carousel';
import {FirstRows} from '../../frame/FirstRows';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {homepageTracker, labels} from '../../targets';
import {InsightsWidgetLoader} from '../insightRows/InsightsWidgetLoader';
import {SelectionDataItem} from '../insightRows/SelectionDataItem';
import {GET_SELECTION_LIST_UI_CONFIG} from './requests';
import {selectionRows} from './selectionRows';
import {ZestoraSelectionInfo} from './ZestoraSelectionInfo';

const trackTap = (target: string | null) =>
  homepageTracker.target('', labels.SELECTION_INSIGHT_WIDGET, {target}).click();

/** Tells which products to add to the shop. */
export function SelectionInsightsWidget() {
  const flags = useDCSConfig();
  const today = useToday();
  const [{data: impact, ...card}] = useSelectionCard();
  const [{widgetParsedData: config, ...list}] = useGetWidgetData({
    query: GET_SELECTION_LIST_UI_CONFIG,
    params: {},
    parser: answer => answer.getHomePageUiConfig,
  });
  const rows = config ? selectionRows(config, flags, today) : [];
  const hasRows = rows.length > 0;
  const sellsSelection = (impact?.percentage_growth ?? 0) > 5;
  const isLoading = card.loading || list.loading;

  useEffect(() => {
    if (isLoading || !hasRows) return;
    const widget_item = sellsSelection ? 'zestora_selection' : 'default';
    homepageTracker.target('', labels.SELECTION_INSIGHT_LOADED, {widget_item}).click();
  }, [isLoading, hasRows, sellsSelection]);

  const slides = [
    impact && sellsSelection && (
      <ZestoraSelectionInfo impact={impact} trackEvent={() => trackTap('zestora_selection')} />
    ),
    config && hasRows && (
      <FirstRows
        keyword="insight"
        title={config.title}
        icon={config.icon}
        rows={rows.map((row, position) => (
          <SelectionDataItem key={position} data={row} trackEvent={() => trackTap(row.id)} />
        ))}
      />
    ),
  ].filter(Boolean);

  return (
    <Widget
      dataLoaded={slides.length > 0}
      loader={isLoading && <InsightsWidgetLoader />}
      error={Boolean(card.error) || list.error}>
      {config && <WidgetHeader title={config.title} icon={config.icon} />}
      <Carousel
        hasLoneDot
        data={slides}
        renderItem={slide => <View style={styles.slide}>{slide}</View>}
      />
    </Widget>
  );
}

// The dots lie below the last line.
const styles = StyleSheet.create({slide: {paddingBottom: 24}});
