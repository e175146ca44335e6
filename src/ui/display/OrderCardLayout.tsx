import {StyleSheet, View} from 'react-native';
import {Row, type RowProps} from '../layout/Row';
import {styled} from '../layout/styled';
import {WithPress} from '../layout/WithPress';
import {OvColors} from '../theme/colours';
import {AppDimens} from '../theme/dimensions';

const {BorderWidth, Margin, Padding} = AppDimens;

const styles = StyleSheet.create({
  card: {
    marginBottom: Margin,
    paddingVertical: Padding,
    borderWidth: BorderWidth,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 8,
    backgroundColor: OvColors.White,
  },
  inner: {paddingHorizontal: Padding, paddingBottom: Padding},
  line: {
    marginBottom: Padding,
    borderBottomWidth: BorderWidth,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
});

/** The card in which orders and listings show their records. */
export const OrderCardLayout = styled(View, styles.card, 'OrderCardLayout');

export const CardHeader = styled(View, styles.inner, 'CardHeader');

interface CardItemProps extends RowProps {
  /** Every row but the last has a line below it. */
  isLast?: boolean;
}

const Item = ({isLast = false, style, ...rest}: CardItemProps) => (
  <Row justify="space-between" {...rest} style={[styles.inner, !isLast && styles.line, style]} />
);
Item.displayName = 'Card.Item';

/** A row of the card, its parts at both ends. */
export const CardItem = WithPress(Item);
