import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelectionCard} from '@/kits/selectionCard';
import {useGQLQuery} from '@/runtime/graphql';
import {useDCSConfig} from '@/runtime/remote';
import {useToday} from '@/ui/dates/useToday';
import {Carousel} from '../../carousel/Carousel';
import {FirstRows} from '../../frame/FirstRows';
import {Widget} from '../../frame/Widget';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {labels, reportClick} from '../../targets';
import {SelectionDataItem} from '../insightRows/SelectionDataItem';
import {GET_SELECTION_LIST_UI_CONFIG} from './requests';
import {selectionRows} from './selectionRows';
import {ZestoraSelectionInfo} from './ZestoraSelectionInfo';

const trackTap = (target: string | null) => reportClick(labels.SELECTION_INSIGHT_WIDGET, {target});

/** Tells which products to add to the shop. */
export function SelectionInsightsWidget() {
  const flags = useDCSConfig();
  const today = useToday();
  const [{data: impact, ...card}] = useSelectionCard();
  const [list] = useGQLQuery(GET_SELECTION_LIST_UI_CONFIG);
  const config = list.data?.getHomePageUiConfig;
  const rows = config ? selectionRows(config, flags, today) : [];
  const hasRows = rows.length > 0;
  const sellsSelection = (impact?.percentage_growth ?? 0) > 5;
  const loading = card.loading || list.loading;

  useEffect(() => {
    if (loading || !hasRows) return;
    const widget_item = sellsSelection ? 'zestora_selection' : 'default';
    reportClick(labels.SELECTION_INSIGHT_LOADED, {widget_item});
  }, [loading, hasRows, sellsSelection]);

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
    <Widget dataLoaded={slides.length > 0} requests={[card, list]}>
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
