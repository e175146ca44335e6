/*
 * Offers two separate looks: `CardLayout`, a rounded box in the theme's colours, and `Card`, a row
 * with a line under it in fixed colours. The parts of `Card` hang on it as properties, so one
 * import brings them all. Each is made by `styled` from a layout component, a base style or null,
 * a name and, for the parts, layout props.
 */
import {StyleSheet, View, type ViewProps} from 'react-native';
import {Column, PressableColumn, Row} from '../layout/Row';
import {styled} from '../layout/styled';
import {OvColors} from '../theme/colours';
import {appDimensions} from '../theme/dimensions';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';

/** The rounded card of detail and list screens. */
export function CardLayout({style, ...rest}: ViewProps) {
  // These themed `styles` hide the module's own of the same name, which belong to `Card`. The
  // caller's `style` comes after them and can override them.
  const [{style: styles}] = useTheme(layoutStyles);
  return <View {...rest} style={[styles.card, style]} />;
}

/**
 * A function, because its border and background colours are known only once there is a theme.
 */
const layoutStyles = ({border, container}: Theme) =>
  StyleSheet.create({
    card: {
      marginVertical: 4,
      padding: 12,
      borderWidth: 1,
      borderColor: border.viewContainerBorder,
      borderRadius: 12,
      backgroundColor: container.lightBackground,
    },
  });

const {Keyline8, Keyline12, Keyline16} = appDimensions.spacing;

/**
 * Made once at load, so these don't follow the theme. `flex: 1` gives the details the width that
 * the rest of the row leaves.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: Keyline8,
    paddingHorizontal: Keyline12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  details: {flex: 1, paddingLeft: Keyline16, paddingRight: Keyline8},
});

/** The bordered row of a list, with the parts that it is put together from. */
export const Card = Object.assign(styled(View, styles.row, 'Card'), {
  Header: styled(Row, null, 'Card.Header', {justify: 'space-between'}),
  Content: styled(Row, null, 'Card.Content', {justify: 'flex-start', align: 'flex-start'}),
  ImageSection: styled(PressableColumn, null, 'Card.ImageSection', {justify: 'flex-start'}),
  DetailsSection: styled(Column, styles.details, 'Card.DetailsSection', {align: 'flex-start'}),
  Footer: styled(Row, null, 'Card.Footer', {justify: 'flex-start'}),
});
