import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChevronRight, ImageIcon} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {useRowTap} from '../../frame/useRowTap';

export interface InsightRow {
  /** A few words over the row. */
  header?: string | null;
  /** How many there are of what the row is about. */
  value?: string | null;
  title: ReactNode;
  /** Address of a picture. */
  rightIcon?: string | null;
  /** A word at the end of the row. */
  secondaryData?: string | null;
  ctaLink?: string | null;
  unavailabilityMessage?: string | null;
}

interface SelectionDataItemProps {
  data: InsightRow;
  trackEvent: () => void;
}

/** One line of a widget that tells where there is more to earn. */
export function SelectionDataItem({data, trackEvent}: SelectionDataItemProps) {
  const [{theme, style}] = useTheme(styles);
  const follow = useRowTap();
  const {header, value, title, rightIcon, secondaryData} = data;

  const press = () => {
    trackEvent();
    follow(data);
  };

  return (
    <Touchable pressedStyle={null} onPress={press} style={style.row}>
      {({pressed}) => (
        <>
          {header && (
            <Text type={TextType.CAPTION} style={style.header}>
              {header}
            </Text>
          )}
          <Row spacing={8} style={[style.line, pressed && style.pressedLine]}>
            {value && (
              <View style={style.value}>
                <Text fontWeight="500">{value}</Text>
              </View>
            )}
            <Text numberOfLines={2} style={style.title}>
              {title}
            </Text>
            {rightIcon && <ImageIcon source={{uri: rightIcon}} width={70} height={70} />}
            {secondaryData && (
              <Text type={TextType.CAPTION} style={[style.pill, pressed && style.pressedPill]}>
                {secondaryData}
              </Text>
            )}
            <View style={[style.chevron, pressed && style.pressedChevron]}>
              <ChevronRight size={10} color={theme.input.primary} />
            </View>
          </Row>
        </>
      )}
    </Touchable>
  );
}

const styles = ({border, container, core, input, page, text}: Theme) =>
  StyleSheet.create({
    row: {borderBottomWidth: 1, borderBottomColor: border.viewContainerBorder},
    header: {
      alignSelf: 'flex-start',
      marginLeft: 16,
      paddingHorizontal: 8,
      borderBottomLeftRadius: 6,
      borderBottomRightRadius: 6,
      backgroundColor: text.medium,
    },
    line: {minHeight: 48, paddingHorizontal: 16, paddingVertical: 12},
    pressedLine: {backgroundColor: container.selectedBackground},
    value: {
      minWidth: 30,
      minHeight: 30,
      paddingHorizontal: 4,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: page.backgroundColor,
    },
    title: {flex: 1},
    pill: {
      paddingHorizontal: 8,
      paddingVertical: 2,
      borderWidth: 1,
      borderRadius: 20,
      borderColor: 'transparent',
      backgroundColor: page.backgroundColor,
    },
    pressedPill: {borderColor: input.secondary},
    chevron: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 6,
      borderColor: border.viewContainerBorder,
    },
    pressedChevron: {borderColor: core.primary},
  });
