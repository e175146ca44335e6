/*
 * Draws a metric's detail page from what the server sends. The route's parameters go to
 * `fetchInsightPage`; the containers in the answer become columns, and each widget is handed whole
 * to the component that its type names. Widgets keep any further state, such as filters or
 * folding, to themselves.
 */
import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {type PerformanceScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {StateMessage} from '@/ui/display';
import {Column} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {ChartCard} from './chartCard/ChartCard';
import {fetchInsightPage, type InsightWidget} from './requests';
import {tracker} from './targets';
import {Alerts} from './widgets/Alerts';
import {CardList} from './widgets/CardList';
import {PersonalizedInsights} from './widgets/PersonalizedInsights';
import {PotentialSavings} from './widgets/PotentialSavings';

/**
 * DETAILS and RATINGS share ChartCard, which draws by the fields that are filled. A type without
 * an entry here is left out of the page.
 */
const widgetTypes: Record<string, ComponentType<{widget: InsightWidget}> | undefined> = {
  POTENTIAL_SAVINGS: PotentialSavings,
  PERSONALIZED_INSIGHTS: PersonalizedInsights,
  DETAILS: ChartCard,
  RATINGS: ChartCard,
  CARD_LIST: CardList,
  ALERT: Alerts,
};

/** A page that the server puts together: what holds the shop down, and what to do about it. */
function MetricDetails({route}: ScreenProps<PerformanceScreens['MetricDetails']>) {
  const page = useLoad(fetchInsightPage, route.params);
  const {page_title: title, containers} = page.data ?? {};
  // The error title needs both an error and no data: if an error comes while a page is held, that
  // page's own title stays.
  return (
    <TitledPage title={page.error && !page.data ? 'Error Occurred' : (title ?? '')} request={page}>
      {containers?.length ? (
        <Page.Scroll contentContainerStyle={styles.content}>
          {containers.map((container, place) => (
            <Column key={place} spacing={8}>
              {container?.widgets?.map((widget, index) => {
                // A null widget or a missing type looks up '', which has no entry, so nothing is
                // drawn in its place.
                const Widget = widgetTypes[widget?.widget_type ?? ''];
                return widget && Widget && <Widget key={index} widget={widget} />;
              })}
            </Column>
          ))}
        </Page.Scroll>
      ) : (
        <StateMessage title="No Details" />
      )}
    </TitledPage>
  );
}

export default withScreenTracking(MetricDetails, tracker);

const styles = StyleSheet.create({content: {gap: 8, paddingHorizontal: 8, paddingVertical: 16}});
