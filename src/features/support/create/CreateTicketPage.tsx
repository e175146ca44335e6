import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ChevronLeftSmall, CloseIcon} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {NavbarLayoutWrapper, Page} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface CreateTicketPageProps {
  /** What the page waits for. */
  request: {loading: boolean; error: unknown; data: unknown; reload: () => unknown};
  /** What the seller is at. */
  title: string;
  /** One step back. The cross in the bar gives the new ticket up. */
  onBack?: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** Each step to a new ticket. */
export const CreateTicketPage = ({
  request: {loading, error, data, reload},
  title,
  onBack,
  onClose,
  children,
}: CreateTicketPageProps) => (
  <Page>
    <NavbarLayoutWrapper title="Create New Ticket" BackIcon={CloseIcon} onBackPress={onClose} />
    <Page.Body loading={loading && !data} error={!data && error} onRetry={reload}>
      <PressableRow
        justify="flex-start"
        spacing={14}
        aria-label={onBack && `Back from ${title}`}
        style={styles.title}
        onPress={onBack}>
        {onBack && <ChevronLeftSmall color={OvColors.Blue} />}
        <Text numberOfLines={1} style={[styles.words, onBack && styles.leadsBack]}>
          {title}
        </Text>
      </PressableRow>
      <Page.Scroll contentContainerStyle={styles.content}>{children}</Page.Scroll>
    </Page.Body>
  </Page>
);

const styles = StyleSheet.create({
  title: {
    minHeight: 48,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.Gray2,
    backgroundColor: OvColors.GrayBackground,
  },
  words: {flexShrink: 1, fontSize: 14, lineHeight: 24, color: OvColors.Gray6},
  leadsBack: {fontSize: 16, color: OvColors.Blue},
  content: {padding: 0},
});
