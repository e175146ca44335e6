/*
 * Draws the tab bar over the lower edge of the screens and slides it in and out. useBottomTabs
 * supplies the tabs, the active one and whether the bar should show, and handles the presses.
 * useSlide turns that flag into movement and tells when the bar can leave the tree; while it
 * slides out it is still drawn but takes no touches.
 */
import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TAB_BAR_HEIGHT, useAnimatedFlag, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type BottomNavTab} from './tabs';
import {useBottomTabs} from './useBottomTabs';

/** `isGone` once the bar has slid out of sight. */
function useSlide(isVisible: boolean) {
  const [isGone, setGone] = useState(!isVisible);
  // Set while drawing, not in an effect: React draws again at once, so the bar is back in the tree
  // for its way in.
  if (isVisible && isGone) setGone(false);

  const shown = useAnimatedFlag(isVisible, {
    duration: 300,
    // The bar is dropped only on arrival; dropping it as soon as `isVisible` turns false would cut
    // off the slide out.
    onArrive: isShown => setGone(!isShown),
  });
  // At 0 the bar is transparent and 50 below its place; halfway, at 0.5, it is 25 below at half
  // opacity.
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [50, 0]});
  return {isGone, style: {opacity: shown, transform: [{translateY}]}};
}

/** The main areas of the app, along the lower edge of their first screens. */
export default function BottomTabs() {
  const [{tabs, activeTab, isVisible}, {press}] = useBottomTabs();
  const {bottom} = useSafeAreaInsets();
  const slide = useSlide(isVisible);
  // This return must stay below the hooks, which React needs in the same order on each drawing.
  if (slide.isGone) return null;
  return (
    <Animated.View
      role="tablist"
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.bar, {paddingBottom: bottom}, slide.style]}>
      {tabs.map(tab => (
        <Tab
          key={tab.name}
          tab={tab}
          isActive={tab.name === activeTab}
          onPress={() => press(tab)}
        />
      ))}
    </Animated.View>
  );
}

/** In larger letters the names of the areas would be cut. */
const MOST_GROWTH = 1.3;

interface TabProps {
  tab: BottomNavTab;
  isActive: boolean;
  onPress: () => void;
}

/**
 * With growth held to 1.3, the label's size of 12 reaches 15.6 at most, whatever text size the
 * phone is set to.
 */
function Tab({tab: {icon: Icon, label}, isActive, onPress}: TabProps) {
  return (
    <Touchable
      role="tab"
      aria-label={label}
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, isActive && styles.activeTab]}>
      <Icon isActive={isActive} />
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={MOST_GROWTH}
        style={[styles.label, isActive && styles.activeLabel]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    backgroundColor: '#FFFFFF',
    borderTopWidth: 1,
    borderTopColor: '#E1E1E1',
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.08)',
  },
  tab: {
    flex: 1,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderTopWidth: 3,
    borderTopColor: 'transparent',
  },
  activeTab: {backgroundColor: '#F0F5FF', borderTopColor: '#2A55E5'},
  // A double click marks no text.
  label: {fontSize: 12, maxWidth: 64, color: '#808080', userSelect: 'none'},
  activeLabel: {color: '#2A55E5'},
});
