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
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {type SectionLabel, SectionTabs, TAB_STRIP_HEIGHT} from './SectionTabs';

interface SectionProps extends ViewProps {
  tabLabel: SectionLabel;
}

/** A part of the page that has a tab: a direct child of `ScrollableTabView`. */
export const ScrollableTabViewSection = ({tabLabel: _tabLabel, ...rest}: SectionProps) => (
  <View {...rest} />
);

interface ScrollableTabViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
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
  // What is above the section may still grow while its data comes: until the seller takes over.
  const open = useEffectEvent(() => {
    const isLaidOut = starts.every(Number.isFinite);
    if (isLaidOut && initialActiveIndex && !isTouched.current) goTo(initialActiveIndex);
  });
  useEffect(() => open(), [offsets]);

  const measured = (section: ReactElement<SectionProps>) => {
    const index = sections.indexOf(section);
    const onLayout = (event: LayoutChangeEvent) => {
      const {y} = event.nativeEvent.layout;
      setOffsets(before =>
        before[index] === y ? before : Object.assign([...before], {[index]: y}),
      );
      section.props.onLayout?.(event);
    };
    return cloneElement(section, {onLayout});
  };

  return (
    <ScrollView
      ref={page}
      stickyHeaderIndices={[mountHeaderAt]}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      bounces={false}
      {...rest}
      onScrollBeginDrag={event => {
        isTouched.current = true;
        rest.onScrollBeginDrag?.(event);
      }}
      onScroll={event => {
        scrollY.setValue(event.nativeEvent.contentOffset.y);
        rest.onScroll?.(event);
      }}
      contentContainerStyle={[styles.content, contentContainerStyle]}>
      {parts.slice(0, mountHeaderAt).map(part => (isSection(part) ? measured(part) : part))}
      <SectionTabs
        labels={sections.map(({props}) => props.tabLabel).filter(Boolean)}
        starts={starts}
        scrollY={scrollY}
        onPress={goTo}
        style={headerStyle}
      />
      {parts.slice(mountHeaderAt).map(part => (isSection(part) ? measured(part) : part))}
    </ScrollView>
  );
}

// Room for the last section to be scrolled up to the strip.
const styles = StyleSheet.create({content: {paddingBottom: 500}});
