/*
 * Draws one widget as a card and lets the seller filter it. `useFilteredWidget` starts from the
 * widget that the page supplied and returns the one to show now, so everything below reads from
 * that and not from the prop. Both filter controls come from the same hook and share its
 * unanswered choices: a choice in the header's menu is sent along with one in the buttons below.
 * Parts whose fields are empty are left out.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useScreenTracking} from '@/runtime/analytics';
import {openURL} from '@/runtime/links';
import {Chart} from '@/ui/charts';
import {DividerComponent} from '@/ui/display';
import {PressableRow} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../../shared/card';
import {type InsightWidget} from '../requests';
import {tracker} from '../targets';
import {LabelCallout} from '../widgets/LabelCallout';
import {WidgetHeader} from '../widgets/WidgetHeader';
import {FilterButtons} from './FilterButtons';
import {Ratings} from './Ratings';
import {TimeRangeHeader} from './TimeRangeHeader';
import {useFilteredWidget} from './useFilteredWidget';

/** A chart or ratings, with what they come to and the filters to see them by. */
export function ChartCard({widget: initial}: {widget: InsightWidget}) {
  useScreenTracking(tracker);
  // The chart gets the window less the page's padding of 8 on either side: a window of 360 gives a
  // chart of 344.
  const {width} = useWindowDimensions();
  const {widget, controlOf} = useFilteredWidget(initial);
  const {title, primary_callout: primary, secondary_callout: secondary, action} = widget;
  // The time range header needs both a title and a menu filter. Otherwise WidgetHeader steps in,
  // and draws nothing if the title is missing. The two callouts show only as a pair.
  return (
    <View style={card}>
      {title && widget.menu_filter ? (
        <TimeRangeHeader title={title} filter={controlOf(widget.menu_filter)} />
      ) : (
        <WidgetHeader {...widget} />
      )}
      <DividerComponent />
      {primary && secondary ? (
        <View style={styles.callout}>
          <Text type={TextType.TITLE} fontWeight="bold">
            {primary}
          </Text>
          <Text color={OvColors.BlackLight}>{secondary}</Text>
        </View>
      ) : null}
      <LabelCallout text={widget.ternary_callout} />
      {widget.graph && <Chart graph={widget.graph} width={width - 16} height={250} />}
      {widget.ratings?.length ? <Ratings ratings={widget.ratings} /> : null}
      {widget.button_filter && <FilterButtons filter={controlOf(widget.button_filter)} />}
      {action?.action_label ? (
        <>
          <DividerComponent />
          <PressableRow
            justify="center"
            role="link"
            onPress={() => openURL(action.action_link)}
            style={styles.action}>
            <Text type={TextType.SUBHEAD} fontWeight="bold" color={OvColors.Blue}>
              {action.action_label}
            </Text>
          </PressableRow>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  callout: {gap: 2, padding: 12},
  action: {minHeight: 44, marginBottom: 4},
});
