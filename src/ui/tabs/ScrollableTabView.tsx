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
  type LayoutChangeEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {usePressInSight} from '../layout/pressInSight';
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
  /** Of the labels beside that of the section in view, which is blue. */
  restColour?: string;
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
  restColour,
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
  // What stands above a section may still grow while its data comes: the page follows the section that it
  // was led to, until the seller moves on.
  const followed = useRef(initialActiveIndex || undefined);
  const [height, setHeight] = useState(0);
  const [views] = useState(() => new Map<number, View>());

  const parts = Children.toArray(children);
  const sections = parts.filter(isSection);
  const starts = sections.map((_, index) =>
    Math.max(0, (offsets[index] ?? Infinity) - TAB_STRIP_HEIGHT),
  );

  // Room for the last section to be scrolled up to the strip. It is a block of its own, since in
  // browsers nothing sticks within a padding.
  const {paddingBottom = 500, ...content} = StyleSheet.flatten(contentContainerStyle) ?? {};
  const [lastSection = 0, end = Infinity] = offsets.slice(sections.length - 1);
  const roomBelow = Math.max(0, height - TAB_STRIP_HEIGHT - (end - lastSection) + 1);

  const giveScrollY = useEffectEvent(() => onScrollYRef?.({current: scrollY}));
  useEffect(() => giveScrollY(), []);

  const scrollTo = (section: number) => {
    const start = starts[section];
    if (Number.isFinite(start)) page.current?.scrollTo({y: start + 1});
  };
  const goTo = (section: number) => {
    followed.current = section;
    scrollTo(section);
  };
  useImperativeHandle(scroller, () => ({goTo}));
  const moveOn = () => void (followed.current = undefined);
  const follow = useEffectEvent(() => {
    if (followed.current !== undefined) scrollTo(followed.current);
  });
  useEffect(() => follow(), [offsets]);
  const reveal = useRevealIn(page);
  const keepPressInSight = usePressInSight(() => page.current);

  const place = (section: number, y: number) =>
    setOffsets(before =>
      before[section] === y ? before : Object.assign([...before], {[section]: y}),
    );
  const placed = (index: number, onLayout?: ViewProps['onLayout']) => ({
    ref(view: View) {
      views.set(index, view);
      return () => void views.delete(index);
    },
    onLayout(event: LayoutChangeEvent) {
      place(index, event.nativeEvent.layout.y);
      onLayout?.(event);
    },
  });
  const measured = (section: ReactElement<SectionProps>) =>
    cloneElement(section, placed(sections.indexOf(section), section.props.onLayout));
  // A browser tells of no layout when a section only moves, as one above it grows.
  const measureAll = () => views.forEach((view, index) => view.measure((_x, y) => place(index, y)));

  return (
    <Reveal
      value={element => {
        moveOn();
        reveal(element);
      }}>
      <ScrollView
        ref={page}
        stickyHeaderIndices={[mountHeaderAt]}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        bounces={false}
        {...rest}
        onLayout={event => {
          setHeight(event.nativeEvent.layout.height);
          void keepPressInSight(event);
        }}
        onTouchStart={moveOn}
        {...(Platform.OS === 'web' && {onMouseDown: moveOn, onWheel: moveOn, onKeyDown: moveOn})}
        onScroll={event => {
          scrollY.setValue(event.nativeEvent.contentOffset.y);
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
          restColour={restColour}
          starts={starts}
          scrollY={scrollY}
          onPress={section => {
            onTabPress?.(section);
            goTo(section);
          }}
          style={headerStyle}
        />
        {parts.slice(mountHeaderAt).map(part => (isSection(part) ? measured(part) : part))}
        <View {...placed(sections.length)} style={{height: roomBelow, minHeight: paddingBottom}} />
      </ScrollView>
    </Reveal>
  );
}
