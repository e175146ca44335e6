/*
 * Shows a picked value as one line of text in the white field frame, and hands onPress to that
 * frame. It keeps no value of its own: the text comes in as children, and the caller changes it
 * after a pick.
 */
import type {ComponentType} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import type {IconProps} from '../icons/createIcon';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {disabledFieldIconColor, disabledFieldTextColor} from './disabledField';
import {useFieldError} from './FieldContext';
import {FieldLayout} from './FieldLayout';

/**
 * Icons are given as components, not elements, because the field itself sets their colour and the
 * margin towards the text.
 */
interface PickerFieldProps {
  LeftIcon?: ComponentType<IconProps>;
  RightIcon?: ComponentType<IconProps>;
  /** What the value is, for screen readers. */
  title: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opens what the value is picked from. */
  onPress(): void;
  /**
   * The value in words. With the title 'Size' and the value 'Large' the field is called 'Size,
   * Large'; an empty value leaves the title alone.
   */
  children: string;
}

/** A field that shows a picked value on one line. */
export function PickerField({
  LeftIcon,
  RightIcon,
  title,
  disabled,
  children,
  ...rest
}: PickerFieldProps) {
  // Goes on the frame itself, since there is no TextBox here to read the context.
  const error = useFieldError();
  const iconColor = disabled ? disabledFieldIconColor : OvColors.Black;
  return (
    <FieldLayout
      {...error}
      {...rest}
      aria-label={children ? `${title}, ${children}` : title}
      disabled={disabled}
      LeftIcon={LeftIcon && <LeftIcon color={iconColor} style={styles.leftIcon} />}
      RightIcon={RightIcon && <RightIcon color={iconColor} style={styles.rightIcon} />}>
      <Text
        numberOfLines={1}
        ellipsizeMode="tail"
        color={disabled ? disabledFieldTextColor : OvColors.Black}>
        {children}
      </Text>
    </FieldLayout>
  );
}

const styles = StyleSheet.create({leftIcon: {marginRight: 8}, rightIcon: {marginLeft: 8}});
