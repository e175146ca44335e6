/*
 * Draws the head of a widget: icon and title at the start, then a badge for new widgets and
 * whatever the caller adds. `WidgetHeaderIcon` also serves the header of the bottom sheet, and
 * `headerBars` gives loaders the shape of this header.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette, type Theme, useTheme} from '@/ui/theme';

interface WidgetHeaderProps {
  title?: string | null;
  /** Address of the icon. */
  icon?: string | null;
  isNew?: boolean;
  /** At its end. */
  children?: ReactNode;
}

/**
 * The name grows to fill the line and so pushes badge and children to its end. What does not fit
 * wraps, and `flex-end` keeps it on that side.
 */
export function WidgetHeader({title, icon, isNew = false, children}: WidgetHeaderProps) {
  const [{style}] = useTheme(styles);
  return (
    <Row wrap="wrap" justify="flex-end" style={style.header}>
      <Row style={style.name}>
        <WidgetHeaderIcon url={icon} />
        <Text style={style.title}>{title}</Text>
      </Row>
      {isNew && (
        <View style={style.badge}>
          <Text type={TextType.CAPTION_SMALL} fontWeight="bold" style={style.badgeText}>
            NEW
          </Text>
        </View>
      )}
      {children}
    </Row>
  );
}

/** Where the header will be, and the line below it. */
export const headerBars = [{bars: [{width: 24, height: 24, radius: 12}, {width: 146}]}, {bars: []}];

/**
 * Without an address it draws nothing and takes no room.
 */
export const WidgetHeaderIcon = ({url}: {url?: string | null}) =>
  url ? <ImageIcon source={{uri: url}} width={18} height={18} /> : null;

const styles = ({border, text}: Theme) =>
  StyleSheet.create({
    header: {
      paddingHorizontal: 16,
      paddingTop: 8,
      paddingBottom: 6,
      borderBottomWidth: 2,
      borderBottomColor: border.viewContainerBorder,
    },
    // Beside large letters there is no room for more.
    name: {flexGrow: 1, flexShrink: 1},
    title: {flexShrink: 1, marginLeft: 12},
    badge: {
      marginRight: 12,
      paddingHorizontal: 6,
      borderRadius: 4,
      backgroundColor: orvantaPalette.ORANGE_DARK,
    },
    badgeText: {color: text.light},
  });
