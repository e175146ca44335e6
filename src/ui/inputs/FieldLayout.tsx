import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Flex, type RowProps} from '../layout/Row';
import {WithPress} from '../layout/WithPress';
import {FieldFrame} from './FieldFrame';

// High enough for a text box to fill, with a plain text in the middle.
const styles = StyleSheet.create({content: {alignSelf: 'stretch', justifyContent: 'center'}});

interface FieldState {
  disabled?: boolean;
  focused?: boolean;
}

type FieldIcon = ReactNode | ((state: FieldState) => ReactNode);

export interface FieldLayoutProps extends RowProps, FieldState {
  LeftIcon?: FieldIcon;
  RightIcon?: FieldIcon;
}

export const drawFieldIcon = (icon: FieldIcon, state: FieldState) =>
  typeof icon === 'function' ? icon(state) : icon;

function WhiteField({LeftIcon, RightIcon, focused, disabled, children, ...rest}: FieldLayoutProps) {
  const state = {disabled, focused};
  return (
    <FieldFrame tone="white" focused={focused} {...rest}>
      {drawFieldIcon(LeftIcon, state)}
      <Flex style={styles.content}>{children}</Flex>
      {drawFieldIcon(RightIcon, state)}
    </FieldFrame>
  );
}
WhiteField.displayName = 'FieldLayout';

/** The white frame of a field, between its two icons. */
export const FieldLayout = WithPress(WhiteField);

interface InputLayoutProps extends RowProps {
  LeftIcon?: ReactNode;
  RightIcon?: ReactNode;
}

function GreyField({LeftIcon, RightIcon, children, ...rest}: InputLayoutProps) {
  return (
    <FieldFrame tone="grey" {...rest}>
      {LeftIcon}
      {children}
      {RightIcon}
    </FieldFrame>
  );
}
GreyField.displayName = 'InputLayout';

/** The grey frame in which a field shows a value; a text inside takes the room with flex 1. */
export const InputLayout = WithPress(GreyField);
