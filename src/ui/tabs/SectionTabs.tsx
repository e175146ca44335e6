import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {
  type Animated,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '../layout/Touchable';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

export const TAB_STRIP_HEIGHT = 48;

/** A text, or what a section draws in its tab's place with the styles that it should have. */
export type SectionLabel = string | ((tab: {styles: TabStyles}) => ReactNode);

interface TabStyles {
  tabHeader: StyleProp<ViewStyle>;
  tabLabel: {color: string; fontWeight: '300' | '700'; fontSize: number; lineHeight: number};
}

interface SectionTabsProps {
  labels: readonly SectionLabel[];
  /** Without it labels are black, but the first is blue until the page reaches its section. */
  restColour?: string;
  /** How far the page is scrolled when each section meets the strip. */
  starts: readonly number[];
  scrollY: Animated.Value;
  onPress: (section: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The section under the strip, -1 above the first one. */
export const sectionAt = (starts: readonly number[], scrolled: number) =>
  starts.findLastIndex(start => start <= scrolled);

/** The strip follows the page by itself, so that scrolling draws nothing else anew. */
export function SectionTabs({
  labels,
  restColour,
  starts,
  scrollY,
  onPress,
  style,
}: SectionTabsProps) {
  const {width} = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const places = useRef<(LayoutRectangle | undefined)[]>([]);
  const [reached, setReached] = useState(-1);
  const active = Math.max(reached, 0);

  const follow = useEffectEvent((scrolled: number) => setReached(sectionAt(starts, scrolled)));
  useEffect(() => {
    const listener = scrollY.addListener(({value}) => follow(value));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);

  useEffect(() => {
    const place = places.current[active];
    if (place) strip.current?.scrollTo({x: Math.max(0, place.x - (width - place.width) / 2)});
  }, [active, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
      contentContainerStyle={styles.tabs}>
      {labels.map((label, section) => {
        const isActive = section === active;
        const isBlue = restColour ? isActive : section === 0 && reached < 0;
        const tabLabel = {
          ...styles.label,
          color: isBlue ? OvColors.Blue : (restColour ?? OvColors.Black),
          fontWeight: isActive ? '700' : '300',
        } as const;
        return (
          <Touchable
            key={section}
            role="tab"
            aria-selected={isActive}
            onPress={() => onPress(section)}
            onLayout={({nativeEvent}) => void (places.current[section] = nativeEvent.layout)}
            style={styles.tab}>
            {typeof label === 'string' ? (
              <Text style={tabLabel}>{label}</Text>
            ) : (
              label({styles: {tabHeader: styles.tab, tabLabel}})
            )}
            {isActive && <View style={styles.indicator} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    minHeight: TAB_STRIP_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  tabs: {flexGrow: 1},
  tab: {
    flexGrow: 1,
    height: TAB_STRIP_HEIGHT,
    marginHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {fontSize: 12, lineHeight: 20},
  indicator: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: OvColors.Blue,
  },
});
