import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {Button} from '../buttons/Button';
import {DividerComponent} from '../display/dividers';
import {Container} from '../layout/Container';
import {Column, Row} from '../layout/Row';
import {TitleText} from './drawerContent';

interface ValuePickerDrawerProps {
  title: string;
  children?: ReactNode;
  /** For a long list: the content takes all the room that the drawer has. */
  fullHeight?: boolean;
  onCancel?: () => void;
  /** Without it the seller can only leave. */
  onConfirm?: () => void;
  /** There is nothing yet to be confirmed. */
  cannotConfirm?: boolean;
}

/** A drawer's content for choosing a value: a title above it, the way out and the way on below. */
export function ValuePickerDrawer({
  title,
  children,
  fullHeight = false,
  onCancel,
  onConfirm,
  cannotConfirm = false,
}: ValuePickerDrawerProps) {
  // More than the drawer has: it shrinks to the room there is, and stays there while a search runs.
  const {height} = useWindowDimensions();
  return (
    <Container style={styles.content}>
      <Column style={[styles.shrinking, fullHeight && {height}]}>
        <TitleText>{title}</TitleText>
        <DividerComponent style={styles.divider} />
        {children}
        <Row spacing={12} style={styles.buttons}>
          <Button variant="outline" onPress={onCancel} style={styles.button}>
            Cancel
          </Button>
          {onConfirm && (
            <Button
              accessibilityLabel="confirm button"
              disabled={cannotConfirm}
              onPress={onConfirm}
              style={styles.button}>
              Confirm
            </Button>
          )}
        </Row>
      </Column>
    </Container>
  );
}

const styles = StyleSheet.create({
  content: {flexShrink: 1, paddingTop: 16},
  shrinking: {flexShrink: 1},
  divider: {marginTop: 16},
  buttons: {marginTop: 8},
  button: {flex: 1},
});
