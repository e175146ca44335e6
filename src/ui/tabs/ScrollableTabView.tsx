import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {Reveal, useRevealIn} from '../layout/reveal';
import {type SectionLabel, SectionTabs, TAB_STRIP_HEIGHT} from './SectionTabs';

interface SectionProps extends ViewProps {
  ref?: Ref<View>;
  tabLabel: SectionLabel;
}

/** A part of the page that has a tab: a direct child of `ScrollableTabView`. */
export const ScrollableTabViewSection = ({tabLabel: _tabLabel, ...rest}: SectionProps) => (
  <View {...rest} />
);

export interface SectionScroller {
  goTo: (section: number) => void;
}

interface ScrollableTabViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Leads to the sections from elsewhere than their tabs. */
  scroller?: Ref<SectionScroller>;
  onTabPress?: (section: number) => void;
  /** How many of the children stand above the strip. */
  mountHeaderAt?: number;
  headerStyle?: StyleProp<ViewStyle>;
  /** Given once: how far the page is scrolled, for animations of the caller's own. */
  onScrollYRef?: (scrollY: RefObject<Animated.Value>) => void;
  /** The section that the page opens at. */
  initialActiveIndex?: number;
  children?: ReactNode;
}

const isSection = (child: ReactNode): child is ReactElement<SectionProps> =>
  isValidElement(child) && child.type === ScrollableTabViewSection;

/** One page of sections under a strip of tabs, which sticks to the top and leads to each of them. */
export function ScrollableTabView({
  ref,
  scroller,
  onTabPress,
  mountHeaderAt = 0,
  headerStyle,
  onScrollYRef,
  initialActiveIndex = 0,
  contentContainerStyle,
  children,
  ...rest
}: ScrollableTabViewProps) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [offsets, setOffsets] = useState<readonly number[]>([]);
  const isTouched = useRef(false);
  const [views] = useState(() => new Map<number, View>());

  // Room for the last section to be scrolled up to the strip. It is a block of its own, since in
  // browsers nothing sticks within a padding.
  const {paddingBottom = 500, ...content} = StyleSheet.flatten(contentContainerStyle) ?? {};

  const parts = Children.toArray(children);
  const sections = parts.filter(isSection);
  const starts = sections.map((_, index) =>
    Math.max(0, (offsets[index] ?? Infinity) - TAB_STRIP_HEIGHT),
  );

  const giveScrollY = useEffectEvent(() => onScrollYRef?.({current: scrollY}));
  useEffect(() => giveScrollY(), []);

  const goTo = (section: number) => {
    const start = starts[section];
    if (Number.isFinite(start)) page.current?.scrollTo({y: start + 1});
  };
  useImperativeHandle(scroller, () => ({goTo}));
  const takeOver = () => void (isTouched.current = true);
  // What is above the section may still grow while its data comes: until the seller takes over.
  const open = useEffectEvent(() => {
    const isLaidOut = starts.every(Number.isFinite);
    if (isLaidOut && initialActiveIndex && !isTouched.current) goTo(initialActiveIndex);
  });
  useEffect(() => open(), [offsets]);

  const place = (section: number, y: number, width: number) =>
    setOffsets(before =>
      // A browser gives no room to a page that lies beneath another.
      width === 0 || before[section] === y ? before : Object.assign([...before], {[section]: y}),
    );
  const measured = (section: ReactElement<SectionProps>) => {
    const index = sections.indexOf(section);
    return cloneElement(section, {
      ref(view: View) {
        views.set(index, view);
        return () => void views.delete(index);
      },
      onLayout(event) {
        const {y, width} = event.nativeEvent.layout;
        place(index, y, width);
        section.props.onLayout?.(event);
      },
    });
  };
  // A browser tells of no layout when a section only moves, as one above it grows.
  const measureAll = () =>
    views.forEach((view, index) => view.measure((_x, y, width) => place(index, y, width)));

  return (
    <Reveal value={useRevealIn(page)}>
      <ScrollView
        ref={page}
        stickyHeaderIndices={[mountHeaderAt]}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        bounces={false}
        {...rest}
        onTouchStart={takeOver}
        {...(Platform.OS === 'web' && {onMouseDown: takeOver, onWheel: takeOver})}
        onScroll={event => {
          const {contentOffset, layoutMeasurement} = event.nativeEvent;
          // A browser takes a page that lies beneath another to its top, and back without a word.
          if (layoutMeasurement.height) scrollY.setValue(contentOffset.y);
          rest.onScroll?.(event);
        }}
        onContentSizeChange={(width, height) => {
          measureAll();
          rest.onContentSizeChange?.(width, height);
        }}
        contentContainerStyle={content}>
        {parts.slice(0, mountHeaderAt).map(part => (isSection(part) ? measured(part) : part))}
        <SectionTabs
          labels={sections.map(({props}) => props.tabLabel).filter(Boolean)}
          starts={starts}
          scrollY={scrollY}
          onPress={section => {
            takeOver();
            onTabPress?.(section);
            goTo(section);
          }}
          style={headerStyle}
        />
        {parts.slice(mountHeaderAt).map(part => (isSection(part) ? measured(part) : part))}
        <View style={{height: paddingBottom}} />
      </ScrollView>
    </Reveal>
  );
}
