import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  Dimensions,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '../layout/Touchable';
import {Column, Row} from '../layout/Row';
import {styled} from '../layout/styled';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {OvTextSize} from '../theme/dimensions';
import {ModalBase, type ModalBaseProps} from './ModalBase';
import {OverlayTitle} from './OverlayTitle';

const ContainerWidth = Dimensions.get('window').width - 48;
const ContainerPadding = 24;

const styles = StyleSheet.create({
  box: {
    width: ContainerWidth,
    height: 'auto',
    alignSelf: 'center',
    padding: ContainerPadding,
    paddingBottom: 12,
    borderRadius: 3,
    backgroundColor: OvColors.White,
  },
  title: {fontSize: OvTextSize.Title, lineHeight: 28, color: OvColors.Black, fontWeight: '500'},
  buttonRow: {width: '100%', marginTop: 24},
  button: {padding: 8, marginLeft: 8},
  hidden: {opacity: 0},
  buttonTitle: {color: OvColors.Blue, fontSize: 14, lineHeight: 16, fontWeight: '500'},
});

export interface DialogProps extends Pick<ModalBaseProps, 'visible' | 'subject'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The back button; a tap beside the dialog does nothing. */
  onDismiss?: () => void;
}

function DialogBox({children, style, onDismiss, ...rest}: DialogProps) {
  return (
    <ModalBase {...rest} place="center" animation="fade" dim="#0000004f" onRequestClose={onDismiss}>
      <Column align="flex-start" style={[styles.box, style]}>
        {children}
      </Column>
    </ModalBase>
  );
}

interface DialogButtonProps {
  /** What a screen reader calls the button. */
  id: string;
  busy?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function DialogButton({id, busy, onPress, style, children}: DialogButtonProps) {
  return (
    <Touchable
      accessibilityLabel={id}
      busy={busy}
      hitSlop={6}
      onPress={onPress && (() => onPress())}>
      <View style={[styles.button, style]}>{children}</View>
    </Touchable>
  );
}

export interface DialogAction {
  title: string;
  onPress?: () => void;
  /** Under way: shown in place of the title. */
  busy?: boolean;
}

const Title = styled(OverlayTitle, styles.title, 'Dialog.Title');
const ButtonRow = styled(Row, styles.buttonRow, 'Dialog.ButtonRow');
const ButtonTitle = styled(Text, styles.buttonTitle, 'Dialog.ButtonTitle');

function DialogButtons({buttons = []}: {buttons?: readonly DialogAction[]}) {
  return (
    <ButtonRow justify="flex-end">
      {buttons.map(({title, onPress, busy}) => (
        <DialogButton key={title} id={title} busy={busy} onPress={onPress}>
          <ButtonTitle style={busy && styles.hidden}>{title}</ButtonTitle>
          {busy && <ActivityIndicator color={OvColors.Blue} style={StyleSheet.absoluteFill} />}
        </DialogButton>
      ))}
    </ButtonRow>
  );
}

export const Dialog = Object.assign(DialogBox, {
  displayName: 'Dialog',
  ContainerWidth,
  ContainerPadding,
  /** What is left for a picture or a list inside the padding. */
  ViewWidth: ContainerWidth - 2 * ContainerPadding,
  Title,
  ButtonRow,
  Button: DialogButton,
  ButtonTitle,
  Buttons: DialogButtons,
});
