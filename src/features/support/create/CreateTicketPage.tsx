import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type SupportScreens} from '@/routes';
import {type PageTracker} from '@/runtime/analytics';
import {useAreaStack} from '@/shell/navigation';
import {ChevronLeftSmall, CloseIcon} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {NavbarLayoutWrapper, Page, useWayBack} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {targets} from './targets';

interface CreateTicketPageProps {
  tracker: PageTracker;
  /** What the page waits for. */
  request: {loading: boolean; error: unknown; data: unknown; reload: () => unknown};
  /** What the seller is at. */
  title: string;
  isFirst?: boolean;
  children: ReactNode;
}

/** Each step to a new ticket. Its title leads one step back, the cross in the bar gives the ticket up. */
export function CreateTicketPage({
  tracker,
  request: {loading, error, data, reload},
  title,
  isFirst = false,
  children,
}: CreateTicketPageProps) {
  const stack = useAreaStack<SupportScreens>();
  const goBack = useWayBack({tracker});
  const close = () => {
    tracker.target(targets.CLOSE).click();
    if (isFirst) stack.goBack();
    else stack.popTo('SupportHome');
  };
  return (
    <Page>
      <NavbarLayoutWrapper title="Create New Ticket" BackIcon={CloseIcon} onBackPress={close} />
      <Page.Body loading={loading && !data} error={!data && error} onRetry={reload}>
        <PressableRow
          justify="flex-start"
          spacing={14}
          aria-label={isFirst ? undefined : `Back from ${title}`}
          style={styles.title}
          onPress={isFirst ? undefined : goBack}>
          {!isFirst && <ChevronLeftSmall color={OvColors.Blue} />}
          <Text numberOfLines={1} style={[styles.words, !isFirst && styles.leadsBack]}>
            {title}
          </Text>
        </PressableRow>
        <Page.Scroll contentContainerStyle={styles.content}>{children}</Page.Scroll>
      </Page.Body>
    </Page>
  );
}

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
