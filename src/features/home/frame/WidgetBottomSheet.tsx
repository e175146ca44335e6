import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {DividerComponent} from '@/ui/display';
import {CloseIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {OverlayWrapper} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {CloseSheet} from './useRowTap';
import {WidgetHeaderIcon} from './WidgetHeader';
import {WidgetLink} from './WidgetLink';

interface WidgetBottomSheetProps {
  /** The link's text. */
  showMoreCta: string;
  title?: string | null;
  icon?: string | null;
  /** What the sheet holds. */
  children?: ReactNode;
}

/** A link to the rest of a widget's content, which slides in from below. */
export function WidgetBottomSheet({showMoreCta, title, icon, children}: WidgetBottomSheetProps) {
  const [{theme, style}] = useTheme(styles);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <WidgetLink onPress={() => setOpen(true)}>{showMoreCta}</WidgetLink>
      <OverlayWrapper visible={isOpen} overlayType="bottom" handleChildScroll onDismiss={close}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={style.sheet}
          contentContainerStyle={style.content}>
          <Row align="flex-start" style={style.header}>
            <WidgetHeaderIcon url={icon} />
            <Text type={TextType.SUBTITLE} role="heading" style={style.title}>
              {title}
            </Text>
            <CloseIcon color={theme.core.secondary} hitSlop={12} onPress={close} />
          </Row>
          <DividerComponent />
          <CloseSheet value={close}>{children}</CloseSheet>
        </ScrollView>
      </OverlayWrapper>
    </>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({
    sheet: {
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: container.lightBackground,
    },
    content: {paddingBottom: 32},
    header: {paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16},
    title: {flex: 1, marginLeft: 12},
  });
