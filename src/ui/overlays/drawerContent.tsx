import type {ReactNode} from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {ChevronLeft} from '../icons/glyphs';
import {Container} from '../layout/Container';
import {Row, type RowProps} from '../layout/Row';
import {styled} from '../layout/styled';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';
import {OverlayTitle} from './OverlayTitle';

const styles = StyleSheet.create({
  content: {gap: 12, paddingBottom: 16},
  shrinking: {flexShrink: 1},
  row: {marginVertical: Dimens.Keyline8},
  title: {textAlign: 'center', fontWeight: 'bold', color: OvColors.Black},
  image: {margin: 8},
  message: {
    flexShrink: 1,
    padding: 16,
    margin: 16,
    borderRadius: 8,
    backgroundColor: OvColors.White,
    boxShadow: '0 2px 4px rgba(0,0,0,0.1)',
  },
  messageText: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 24,
    color: OvColors.Black,
  },
});

interface DrawerContentProps {
  title: string;
  /** Leads back to the drawer that this one follows. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * What most drawers hold: a title, and all else below it at even distances. It scrolls where large letters
 * or the keyboard leave too little room for its buttons.
 */
export const DrawerContent = ({title, onBack, style, children}: DrawerContentProps) => (
  <Container scrollable style={[styles.content, style]}>
    <Row justify={onBack ? 'flex-start' : 'center'} spacing={8}>
      {onBack && (
        <ChevronLeft accessibilityLabel="Go Back" color={OvColors.Gray4} onPress={onBack} />
      )}
      <View style={styles.shrinking}>
        <TitleText>{title}</TitleText>
      </View>
    </Row>
    {children}
  </Container>
);

/** A line of a drawer's content, in its middle. */
export const CustomRow = styled(Row, styles.row, 'CustomRow', {justify: 'center'});

export const TitleText = ({children}: {children?: ReactNode}) => (
  <OverlayTitle type={TextType.SUBHEAD} style={styles.title}>
    {children}
  </OverlayTitle>
);

export const ImageRow = ({source, size = 100}: {source: ImageSourcePropType; size?: number}) => (
  <CustomRow>
    <Image
      source={source}
      resizeMode="contain"
      style={[styles.image, {width: size, height: size}]}
    />
  </CustomRow>
);

export const Message = ({children}: {children?: ReactNode}) => (
  <Row style={styles.message}>
    <Text style={styles.messageText}>{children}</Text>
  </Row>
);

export const MessageRow = ({children, ...rest}: RowProps) => (
  <CustomRow {...rest}>
    <Message>{children}</Message>
  </CustomRow>
);
