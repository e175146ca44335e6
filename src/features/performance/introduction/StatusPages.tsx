import {useRef, useState} from 'react';
import {Animated, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Row, scrollsByKeys, Touchable, useAnimatedFlag} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TierBadge} from '../shared/TierBadge';
import {type StatusPage} from './requests';
import {StatusCard} from './StatusCard';
import {type StatusLook, statuses} from './statuses';

/** Of the pager; its neighbours look in from both sides. */
const CARD_SHARE = 0.75;

interface StatusPagesProps {
  pages: readonly StatusPage[];
  /** The page to begin with. */
  first: number;
}

/** The statuses side by side, and a tab for each. */
export function StatusPages({pages, first}: StatusPagesProps) {
  const [current, setCurrent] = useState(first);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const pager = useRef<ScrollView>(null);
  /** Where a tab has sent the pager: the pages that it passes are not chosen. */
  const goal = useRef<number>(undefined);
  const cardWidth = width * CARD_SHARE;
  const margin = (width - cardWidth) / 2;
  const goTo = (page: number, animated = true) =>
    pager.current?.scrollTo({x: page * cardWidth, animated});

  const follow = (page: number) => {
    if (page === goal.current) goal.current = undefined;
    if (goal.current === undefined) setCurrent(page);
  };

  const shown = statuses.flatMap((look, index) => (pages[index] ? {look, page: pages[index]} : []));
  return (
    <>
      <Row role="tablist" style={styles.tabs}>
        {shown.map(({look, page}, index) => (
          <StatusTab
            key={look.status}
            look={look}
            label={page.status ?? look.status}
            isCurrent={index === current}
            onPress={() => {
              goal.current = index;
              setCurrent(index);
              goTo(index);
            }}
          />
        ))}
      </Row>
      <ScrollView
        {...scrollsByKeys}
        ref={pager}
        horizontal
        snapToInterval={cardWidth}
        decelerationRate={0}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={() => goTo(current, false)}
        onScrollBeginDrag={() => (goal.current = undefined)}
        onScroll={({nativeEvent}) => follow(Math.round(nativeEvent.contentOffset.x / cardWidth))}
        contentContainerStyle={{paddingHorizontal: margin}}>
        {shown.map(({look, page}) => (
          <View key={look.status} style={[styles.page, {width: cardWidth}]}>
            <StatusCard look={look} page={page} />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

interface StatusTabProps {
  look: StatusLook;
  label: string;
  isCurrent: boolean;
  onPress: () => void;
}

function StatusTab({look, label, isCurrent, onPress}: StatusTabProps) {
  const grown = useAnimatedFlag(isCurrent, {duration: 110});
  const scale = grown.interpolate({inputRange: [0, 1], outputRange: [1, 1.4]});
  return (
    <Touchable role="tab" aria-selected={isCurrent} onPress={onPress} style={styles.tab}>
      <Text>{label}</Text>
      <Animated.View aria-hidden style={{transform: [{scale}]}}>
        <TierBadge tier={look.tier} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tabs: {backgroundColor: OvColors.White},
  tab: {
    flex: 1,
    gap: 8,
    alignItems: 'center',
    paddingVertical: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: OvColors.Gray2,
  },
  page: {padding: 8},
});
