import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {styled} from '../layout/styled';
import {WithPress} from '../layout/WithPress';
import {Text, type TextProps} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {Card} from './Card';
import {Photo} from './Photo';

export const ListingsCard = styled(Card, {backgroundColor: OvColors.White}, 'ListingsCard');

interface TopBarProps {
  primaryComponent: ReactNode;
  secondaryComponent?: ReactNode;
}

/** One thing at the left end of a card, and perhaps another at the right. */
export const TopBar = ({primaryComponent, secondaryComponent}: TopBarProps) => (
  <Row justify="space-between">
    <Row justify="flex-start" wrap="wrap" style={styles.primary}>
      {primaryComponent}
    </Row>
    {secondaryComponent ? <Row justify="flex-end">{secondaryComponent}</Row> : null}
  </Row>
);

interface ListingCardContentProps {
  imageUrl?: string;
  imageCaption?: ReactNode;
  title?: string;
  titleLines?: number;
  onImageSectionPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands below the title. */
  children?: ReactNode;
}

const CardContent = ({
  imageUrl,
  imageCaption,
  title,
  titleLines = 2,
  onImageSectionPress,
  style,
  children,
}: ListingCardContentProps) => (
  <Card.Content style={[styles.content, style]}>
    <Card.ImageSection
      style={styles.imageSection}
      onPress={onImageSectionPress}
      accessibilityLabel={onImageSectionPress && title}>
      {imageUrl ? <Photo source={{uri: imageUrl}} style={styles.image} /> : null}
      {imageCaption}
    </Card.ImageSection>
    <Card.DetailsSection>
      {title ? (
        <Text selectable type={TextType.SUBHEAD} color={OvColors.Black} numberOfLines={titleLines}>
          {title}
        </Text>
      ) : null}
      {children}
    </Card.DetailsSection>
  </Card.Content>
);
CardContent.displayName = 'ListingCardContent';

export const ListingCardContent = WithPress(CardContent);

/** A line of the card. A style of the caller's takes the place of the margin. */
export const ListingCardText = ({style = styles.line, ...rest}: TextProps) => (
  <Text selectable {...rest} style={style} />
);

const styles = StyleSheet.create({
  primary: {flexShrink: 1},
  content: {marginTop: 8},
  imageSection: {width: 80},
  image: {width: 80, height: 80, resizeMode: 'contain'},
  line: {marginTop: 4},
});
