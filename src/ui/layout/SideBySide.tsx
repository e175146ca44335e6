import {Children} from 'react';
import {useWindowDimensions, View, type ViewStyle} from 'react-native';
import {Row, type RowProps} from './Row';

interface SideBySideProps extends RowProps {
  /** The width that a part needs with letters of the usual size. */
  room: number;
}

/** Parts of equal width; below each other where the seller's letters are too large for that. */
export function SideBySide({room, children, ...rest}: SideBySideProps) {
  const {fontScale} = useWindowDimensions();
  const part: ViewStyle = {flexGrow: 1, flexShrink: 1, flexBasis: room * fontScale};
  return (
    <Row align="stretch" wrap="wrap" {...rest}>
      {Children.toArray(children).map((child, index) => (
        <View key={index} style={part}>
          {child}
        </View>
      ))}
    </Row>
  );
}
