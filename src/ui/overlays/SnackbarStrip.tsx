import {useEffect} from 'react';
import {
  AccessibilityInfo,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {CloseIcon} from '../icons/glyphs';
import {SecondTap} from '../layout/SecondTap';
import {Touchable} from '../layout/Touchable';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {useTheme} from '../theme/ThemeProvider';
import {uncover} from './beneathClosed';
import {holdSnackbar, isFailure, releaseSnackbar, type SnackbarState} from './snackbar';

const backgrounds = {
  neutral: 'rgb(34,34,34)',
  positive: 'rgb(39,172,112)',
  negative: 'rgb(255,97,89)',
};

interface SnackbarStripProps extends SnackbarState {
  /** Where it stands. */
  style: StyleProp<ViewStyle>;
}

/** The message itself. */
export function SnackbarStrip({visible, data, style}: SnackbarStripProps) {
  const {text, dismissable, action, onDismiss, disableEllipsis} = data;
  const variant = isFailure(data) ? 'negative' : (data.variant ?? 'neutral');
  const [{theme}] = useTheme();
  useEffect(() => {
    // Elsewhere the strip's live region is read out.
    if (visible && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [visible, text]);

  return (
    <View
      accessibilityLiveRegion="polite"
      aria-hidden={!visible}
      onTouchStart={holdSnackbar}
      onTouchEnd={releaseSnackbar}
      onTouchCancel={releaseSnackbar}
      style={[styles.strip, style, !visible && styles.hidden]}>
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
          <Touchable
            disabled={!visible}
            hitSlop={12}
            style={styles.action}
            onPress={() => {
              uncover();
              action.onPress();
              onDismiss?.('action');
            }}>
            <Text style={styles.actionTitle}>{action.title}</Text>
          </Touchable>
        )}
        {dismissable && (
          <CloseIcon
            accessibilityLabel="Close"
            disabled={!visible}
            color={theme.svgIcon.content.light}
            touchableStyle={styles.close}
            onPress={() => {
              uncover();
              onDismiss?.('closed');
            }}
          />
        )}
      </Row>
      {visible && <SecondTap of={data} />}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {padding: 8, zIndex: 500},
  // Where it stands: moved out of sight it would make a browser's page higher.
  hidden: {
    opacity: 0,
    pointerEvents: 'none',
    // There its buttons would still take the presses meant for what lies beneath.
    ...Platform.select({web: {visibility: 'hidden'} as object}),
  },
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
