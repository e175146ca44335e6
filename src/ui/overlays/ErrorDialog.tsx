import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {Text} from '../text/Text';
import {Dialog, type DialogAction, type DialogProps} from './Dialog';

interface ErrorDialogProps extends Omit<DialogProps, 'children'> {
  title: string;
  msg: string;
  imgSrc: ImageSourcePropType;
  buttons?: readonly DialogAction[];
}

/** A failure told with a picture. Give it a button: on iOS there is no other way out. */
export function ErrorDialog({title, msg, imgSrc, buttons, style, ...rest}: ErrorDialogProps) {
  return (
    <Dialog {...rest} style={[styles.dialog, style]}>
      <Dialog.Title>{title}</Dialog.Title>
      <View style={styles.pictureBox}>
        <Image source={imgSrc} style={styles.picture} resizeMode="cover" accessible={false} />
      </View>
      <Text style={styles.message}>{msg}</Text>
      <Dialog.Buttons buttons={buttons} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: {width: 300},
  pictureBox: {
    width: 100,
    height: 100,
    marginVertical: 12,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {width: '100%', height: '100%'},
  message: {fontSize: 16, lineHeight: 24, paddingHorizontal: 12},
});
