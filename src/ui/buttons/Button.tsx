import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Loader} from '../display/Loader';
import {Row} from '../layout/Row';
import {Touchable} from '../layout/Touchable';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {useTheme} from '../theme/ThemeProvider';
import {type ButtonColor, buttonLooks, type ButtonVariant} from './looks';

const labelTypes = {sm: TextType.CAPTION, md: TextType.BODY, lg: TextType.SUBHEAD};

export interface ButtonProps {
  variant?: ButtonVariant;
  color?: ButtonColor;
  /** The size of the label; nothing else changes with it. */
  size?: keyof typeof labelTypes;
  disabled?: boolean;
  /** At work: a loader in place of the content, and no press. */
  loading?: boolean;
  fullWidth?: boolean;
  hideOnDisabled?: boolean;
  LeftIcon?: ReactNode;
  RightIcon?: ReactNode;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** The label: a text, or an element of the caller's own. */
  children?: ReactNode;
}

export function Button({
  variant = 'contained',
  color = 'primary',
  size = 'md',
  disabled = false,
  loading = false,
  fullWidth = false,
  hideOnDisabled = false,
  LeftIcon,
  RightIcon,
  onPress,
  accessibilityLabel,
  style,
  children,
}: ButtonProps) {
  const [{style: looks}] = useTheme(buttonLooks);
  const look = looks[variant][color];
  if (disabled && hideOnDisabled) return <View style={style} />;
  const words = typeof children === 'string' ? children : undefined;
  const label =
    words !== undefined ? (
      <Text
        type={labelTypes[size]}
        style={[styles.label, look.label, disabled && look.disabledLabel]}>
        {words}
      </Text>
    ) : (
      children
    );
  return (
    <Touchable
      onPress={onPress && (() => onPress())}
      disabled={disabled}
      busy={loading}
      // The loader has taken the place of the words.
      accessibilityLabel={accessibilityLabel ?? (loading && words ? words : undefined)}
      style={[
        styles.container,
        look.container,
        fullWidth && styles.fullWidth,
        (disabled || loading) && look.blocked,
        style,
      ]}>
      {variant === 'text' ? (
        label
      ) : loading ? (
        <View style={styles.loader}>
          <Loader size={24} color={look.loader} />
        </View>
      ) : (
        <Row justify="space-between">
          {LeftIcon}
          {label}
          {RightIcon}
        </Row>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {alignItems: 'center', borderRadius: 4, paddingHorizontal: 12, paddingVertical: 8},
  // On a narrow phone it goes on in a second line.
  label: {flexShrink: 1, textAlign: 'center', fontWeight: 'bold'},
  fullWidth: {width: '100%'},
  // The loader is higher than a label: without the margin the button would grow while it works.
  loader: {width: 60, height: 30, marginVertical: -5},
});
