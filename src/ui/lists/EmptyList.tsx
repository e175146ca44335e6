import {type ReactNode} from 'react';
import {Image, StyleSheet} from 'react-native';
import {RemoteImages} from '../format/RemoteImages';
import {Column} from '../layout/Row';
import {Text} from '../text/Text';
import {Dimens} from '../theme/dimensions';

interface EmptyListProps {
  message?: string;
  /** A button that leads on. */
  children?: ReactNode;
}

export function EmptyList({message = 'No items found.', children}: EmptyListProps) {
  return (
    <Column justify="center" align="center" style={styles.block}>
      <Image source={{uri: RemoteImages.EMPTY_CONTENT}} style={styles.picture} />
      <Text>{message}</Text>
      {children}
    </Column>
  );
}

const styles = StyleSheet.create({
  block: {height: 300},
  picture: {width: 100, height: 100, marginBottom: Dimens.Keyline12},
});
