import {useState} from 'react';
import {mayDiscardReply} from '@/kits/conversation';
import {type ScreenProps, type SupportScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {Page, TitledPage, useDraftGuard} from '@/ui/page';
import {getSupportIssue} from './requests';
import {tracker} from './targets';
import {TicketContent} from './TicketContent';
import {useReply} from './useReply';

interface DetailsProps {
  issueId: string;
  onIssueReplied?: (issueId: string) => void;
}

function Details({issueId, onIssueReplied}: DetailsProps) {
  const ticket = useLoad(getSupportIssue, issueId);
  const [hasReplied, setHasReplied] = useState(false);

  const showReply = async () => {
    const {error} = await ticket.reload();
    if (!error || error === 'CANCELLED') return;
    snackbar.show({
      text: 'Your reply was sent, but the ticket could not be loaded again.',
      dismissable: true,
      action: {title: 'RETRY', onPress: () => void showReply()},
    });
  };
  const reply = useReply(issueId, {
    onReplied() {
      if (!hasReplied) onIssueReplied?.(issueId);
      setHasReplied(true);
    },
    onSent: () => void showReply(),
  });
  useDraftGuard(reply.hasDraft, () => mayDiscardReply(tracker));

  return (
    <TitledPage
      title={issueId}
      tracker={tracker}
      mayLeave={() => !reply.hasDraft || mayDiscardReply(tracker)}
      request={ticket}>
      {ticket.data && (
        <Page.Scroll contentContainerStyle={{padding: 0}}>
          <TicketContent ticket={ticket.data} issueId={issueId} reply={reply} />
        </Page.Scroll>
      )}
    </TitledPage>
  );
}

/** A ticket with its conversation, which the seller can go on with. */
export const TicketDetailsScreen = withScreenTracking(function TicketDetails({
  route,
}: ScreenProps<SupportScreens['SupportTicketDetails']>) {
  const {ticket, onIssueReplied} = route.params;
  const issueId = ticket.issueId ?? '';
  return <Details key={issueId} issueId={issueId} onIssueReplied={onIssueReplied} />;
}, tracker);
