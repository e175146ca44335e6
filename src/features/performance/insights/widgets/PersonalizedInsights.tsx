/*
 * Draws the shop's insights as cards on a gradient, below a heading with a small picture. The
 * gradient is an SVG stretched behind the content; it comes first among the children so that the
 * heading and cards are painted over it. Its Rect finds the colours through the id "insights", so
 * the id and the `url(#insights)` have to change together. An insight with a link can be pressed
 * and shows a chevron; one without is plain text.
 */
import {StyleSheet, View} from 'react-native';
import {Defs, LinearGradient, Path, Rect, Stop, Svg} from 'react-native-svg';
import {openURL} from '@/runtime/links';
import {DividerComponent} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableColumn, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../../shared/card';
import {type InsightWidget} from '../requests';

/** What the marketplace has found out about this shop. */
export const PersonalizedInsights = ({widget}: {widget: InsightWidget}) => (
  <View style={styles.widget}>
    {/* On phones a percentage leaves out the padding of the box that it stands in. */}
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id="insights" x1="0.1" y1="0.1" x2="1" y2="1">
            <Stop offset="0" stopColor="#FFAB46" />
            <Stop offset="1" stopColor="#EFB900" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#insights)" />
      </Svg>
    </View>
    <Row style={styles.head}>
      <Column flex={1}>
        <Text>{widget.title}</Text>
        <Text role="heading" type={TextType.TITLE}>
          {widget.sub_title}
        </Text>
      </Column>
      <RisingBars />
    </Row>
    {widget.insights?.map(({title, description, action_link: link}, index) => (
      <PressableColumn
        key={index}
        onPress={link ? () => openURL(link) : undefined}
        style={[card, styles.insight]}>
        <Row justify="space-between">
          <Text type={TextType.SUBTITLE} style={styles.title}>
            {title}
          </Text>
          {link ? <ChevronRight size={16} /> : null}
        </Row>
        <DividerComponent />
        <Text color={OvColors.BlackLight}>{description}</Text>
      </PressableColumn>
    ))}
  </View>
);

/**
 * Four bars under a rising arrow. Each closed bar returns to its lower left corner and `m34 0`
 * steps on from there, so they start at 28, 62, 96 and 130, with heights of 18, 28, 38 and 52.
 */
const RisingBars = () => (
  <Svg width={192} height={72} viewBox="0 0 192 72" style={styles.picture} aria-hidden>
    <Path d="M28 72V54h18v18zm34 0V44h18v28zm34 0V34h18v38zm34 0V20h18v52z" fill="#FFF6" />
    <Path
      d="M30 40 72 28l30-8 46-14m-12-2 14 2-8 12"
      fill="none"
      stroke={OvColors.White}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * `overflow` clips the gradient to the rounded corners. `flexShrink` lets the picture give way to
 * the heading on narrow screens.
 */
const styles = StyleSheet.create({
  widget: {gap: 3, paddingHorizontal: 8, paddingBottom: 8, borderRadius: 2, overflow: 'hidden'},
  head: {paddingLeft: 8},
  picture: {flexShrink: 1},
  insight: {padding: 12},
  title: {flex: 1},
});
