/*
 * Draws a widget's alerts as separate coloured cards, without a frame or header around them. Each
 * card takes its colour from the alert's state and its press from the alert's link.
 */
import {Image, StyleSheet} from 'react-native';
import {openURL} from '@/runtime/links';
import {DividerComponent} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableColumn, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../../shared/card';
import {type InsightAlert, type InsightWidget} from '../requests';

/** Whatever is not known to be harmless is critical. */
const colours: Record<string, string | undefined> = {
  INFO: OvColors.MeadowLight,
  WARNING: '#FF9F00',
};

/**
 * Without a wrapping view the cards become direct children of the page's column. Missing alerts
 * give undefined, which React draws as nothing.
 */
export const Alerts = ({widget}: {widget: InsightWidget}) =>
  widget.alerts?.map((alert, index) => <Alert key={index} alert={alert} />);

function Alert({alert}: {alert: InsightAlert}) {
  // A missing or empty link takes away both the press and the chevron, so the arrow shows just
  // where a press leads somewhere.
  const link = alert.action_link;
  // The lookup heeds case: "INFO" finds its colour, while "info", "CRITICAL" and a missing state
  // all fall back to CoralDark.
  const backgroundColor = colours[alert.widget_state ?? ''] ?? OvColors.CoralDark;
  return (
    <PressableColumn
      onPress={link ? () => openURL(link) : undefined}
      style={[card, styles.alert, {backgroundColor}]}>
      <Row spacing={8}>
        {alert.icon_url ? <Image source={{uri: alert.icon_url}} style={styles.icon} /> : null}
        <Text color={OvColors.White} style={styles.words}>
          {alert.heading?.toUpperCase()}
        </Text>
        <Text type={TextType.CAPTION} color={OvColors.White}>
          {alert.label}
        </Text>
      </Row>
      <DividerComponent />
      <Row spacing={8}>
        <Column style={styles.words}>
          <Text type={TextType.SUBHEAD} fontWeight="600" color={OvColors.White}>
            {alert.title}
          </Text>
          <Text type={TextType.SUBHEAD} color={OvColors.White}>
            {alert.description}
          </Text>
        </Column>
        {link ? <ChevronRight size={16} color={OvColors.White} /> : null}
      </Row>
    </PressableColumn>
  );
}

const styles = StyleSheet.create({
  alert: {padding: 12},
  icon: {width: 16, height: 16},
  words: {flex: 1},
});
