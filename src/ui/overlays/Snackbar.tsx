import {useEffect, useEffectEvent, useRef} from 'react';
import {AccessibilityInfo, Platform, Pressable, StyleSheet, View} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {CloseIcon} from '../icons/glyphs';
import {Row} from '../layout/Row';
import {TAB_BAR_HEIGHT} from '../layout/lowerEdge';
import {useDimensions} from '../layout/useDimensions';
import {Text} from '../text/Text';
import {useTheme} from '../theme/ThemeProvider';
import type {SnackbarData} from './snackbarState';

/** Between a message's appearance and the start of its countdown. */
const SHOW_DURATION = 250;

const durationsInMs = {short: 4000, medium: 7000, long: 10000};

const backgrounds = {
  neutral: 'rgb(34,34,34)',
  positive: 'rgb(39,172,112)',
  negative: 'rgb(255,97,89)',
};

interface SnackbarProps extends SnackbarData {
  visible: boolean;
}

/** The message strip at the bottom of the screen. It ends by itself unless it is `dismissable`. */
export function Snackbar({
  visible,
  text,
  variant = 'neutral',
  duration = 'short',
  dismissable = false,
  action,
  onDismiss,
  disableEllipsis = false,
}: SnackbarProps) {
  const [{theme}] = useTheme();
  const [{safeAreaInsets}] = useDimensions();
  const hasBottomTabs = useHasBottomTabs();
  const countdown = useCountdown(visible && !dismissable, durationsInMs[duration], () =>
    onDismiss?.('expired'),
  );
  useEffect(() => {
    // Elsewhere the strip's live region is read out.
    if (visible && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [visible, text]);

  return (
    <View
      accessibilityLiveRegion="polite"
      aria-hidden={!visible}
      onTouchStart={countdown.pause}
      onTouchEnd={countdown.restart}
      onTouchCancel={countdown.restart}
      style={[
        styles.strip,
        {bottom: safeAreaInsets.bottom + (hasBottomTabs ? TAB_BAR_HEIGHT : 0)},
        !visible && styles.hidden,
      ]}>
      <Row
        justify="flex-start"
        align="center"
        style={[styles.body, {backgroundColor: backgrounds[variant]}]}>
        <Text
          style={styles.text}
          color={theme.text.light}
          numberOfLines={disableEllipsis ? 5 : 2}
          ellipsizeMode="tail">
          {text}
        </Text>
        {action && (
          <Pressable
            accessibilityRole="button"
            disabled={!visible}
            hitSlop={12}
            style={styles.action}
            onPress={() => {
              action.onPress();
              onDismiss?.('action');
            }}>
            <Text style={styles.actionTitle}>{action.title}</Text>
          </Pressable>
        )}
        {dismissable && (
          <CloseIcon
            accessibilityLabel="Close"
            disabled={!visible}
            color={theme.svgIcon.content.light}
            touchableStyle={styles.close}
            onPress={() => onDismiss?.('closed')}
          />
        )}
      </Row>
    </View>
  );
}

/** Runs while `active`; a finger on the strip holds it and starts it afresh when lifted. */
function useCountdown(active: boolean, milliseconds: number, onEnd: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useEffectEvent(onEnd);
  const pause = () => clearTimeout(timer.current);

  useEffect(() => {
    if (!active) return;
    timer.current = setTimeout(end, SHOW_DURATION + milliseconds);
    return () => clearTimeout(timer.current);
  }, [active, milliseconds]);

  const restart = () => {
    pause();
    if (active) timer.current = setTimeout(onEnd, milliseconds);
  };
  return {pause, restart};
}

const styles = StyleSheet.create({
  strip: {position: 'absolute', left: 0, right: 0, padding: 8, zIndex: 500},
  // A tall strip is higher than the shift: it must not be seen, touched or read out either, and its
  // disabled buttons are out of the Tab key's way.
  hidden: {transform: [{translateY: 200}], opacity: 0, pointerEvents: 'none'},
  body: {
    width: '100%',
    minHeight: 52,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 4,
    overflow: 'hidden',
  },
  text: {flex: 1},
  action: {alignItems: 'center', paddingHorizontal: 4, marginLeft: 16},
  actionTitle: {color: '#bed1f5', fontWeight: 'bold', textTransform: 'uppercase'},
  close: {marginLeft: 16, alignSelf: 'flex-start'},
});
