/*
 * Draws the link that ends a widget and, behind it, the sheet with the rest. A tap either leaves
 * for `redirectTo` or opens the sheet, whose visibility is kept here. The one `close` serves the
 * overlay, the close icon and, through `CloseSheet`, the rows inside, which call it by way of
 * `useRowTap` before they open a link.
 */
import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {openURL} from '@/runtime/links';
import {DividerComponent} from '@/ui/display';
import {ChevronRight, CloseIcon} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {OverlayWrapper} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {CloseSheet} from './useRowTap';
import {WidgetHeaderIcon} from './WidgetHeader';

interface WidgetBottomSheetProps {
  /** The link's text. */
  showMoreCta: string;
  /** Opened in place of the sheet. */
  redirectTo?: string;
  /**
   * Called at each tap on the link, whether it leads away or opens the sheet.
   */
  trackEvent?: () => void;
  title?: string | null;
  /**
   * Without it the title moves to the start of the sheet's header.
   */
  icon?: string | null;
  /** What the sheet holds. */
  children?: ReactNode;
}

/** The last line of a widget: a link to the rest of its content, which slides in from below. */
export function WidgetBottomSheet({
  showMoreCta,
  redirectTo,
  trackEvent,
  title,
  icon,
  children,
}: WidgetBottomSheetProps) {
  const [{theme, style}] = useTheme(styles);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  // With `redirectTo` the sheet stays shut, so its `children` are not seen.
  const follow = () => {
    trackEvent?.();
    if (redirectTo) openURL(redirectTo);
    else setOpen(true);
  };

  // `children` must stay inside `CloseSheet`: the context's default does nothing, and a tapped row
  // would leave the sheet open over the new screen.
  return (
    <>
      <PressableRow justify="center" spacing={8} style={style.link} onPress={follow}>
        <Text color={theme.core.primary} style={style.linkText}>
          {showMoreCta}
        </Text>
        <ChevronRight color={theme.input.primary} size={10} />
      </PressableRow>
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

/**
 * The link's text may shrink, so a long one wraps and leaves room for the chevron. The title takes
 * all the width left over, which keeps the close icon at the far end.
 */
const styles = ({container}: Theme) =>
  StyleSheet.create({
    link: {paddingHorizontal: 16, paddingVertical: 12},
    linkText: {flexShrink: 1, textAlign: 'center'},
    sheet: {
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: container.lightBackground,
    },
    content: {paddingBottom: 32},
    header: {paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16},
    title: {flex: 1, marginLeft: 12},
  });
