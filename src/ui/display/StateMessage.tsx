import {type ReactNode} from 'react';
import {Image, type ImageSourcePropType, StyleSheet} from 'react-native';
import {Column} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';

interface StateMessageProps {
  picture?: ImageSourcePropType;
  title: ReactNode;
  text?: string;
  /** A button that leads on. */
  children?: ReactNode;
}

/** Stands where a page or a part of it has nothing to show: says why, and offers what can be done. */
export const StateMessage = ({picture, title, text, children}: StateMessageProps) => (
  <Column justify="center" align="center" spacing={12} style={styles.block}>
    {picture ? <Image source={picture} accessible={false} style={styles.picture} /> : null}
    <Text type={TextType.SUBHEAD} role="heading" style={styles.words}>
      {title}
    </Text>
    {text ? <Text style={styles.words}>{text}</Text> : null}
    {children}
  </Column>
);

const styles = StyleSheet.create({
  block: {flexGrow: 1, padding: 24},
  picture: {width: 100, height: 100, resizeMode: 'contain'},
  words: {textAlign: 'center'},
});
