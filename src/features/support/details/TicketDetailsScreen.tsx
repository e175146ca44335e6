import {useEffect} from 'react';
import {type ScreenProps, type SupportScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {changeRow, useLoad} from '@/runtime/net';
import {Page, TitledPage} from '@/ui/page';
import {ticketLists} from '../list/useTickets';
import {getSupportIssue} from './requests';
import {tracker} from './targets';
import {TicketContent} from './TicketContent';
import {useReply} from './useReply';

function Details({issueId}: {issueId: string}) {
  const ticket = useLoad(getSupportIssue, issueId);
  const reply = useReply(issueId);
  const {data} = ticket;
  // On a slow line the lists beneath would follow much later.
  useEffect(() => {
    if (data) changeRow(ticketLists, issueId, () => data);
  }, [data, issueId]);

  return (
    <TitledPage title={issueId} titleSelectable tracker={tracker} request={ticket}>
      {data && (
        <Page.Scroll contentContainerStyle={{padding: 0}}>
          <TicketContent ticket={data} issueId={issueId} reply={reply} />
        </Page.Scroll>
      )}
    </TitledPage>
  );
}

/** A ticket with its conversation, which the seller can go on with. */
export default withScreenTracking(function TicketDetails({
  route,
}: ScreenProps<SupportScreens['SupportTicketDetails']>) {
  const issueId = route.params.ticket.issueId ?? '';
  return <Details key={issueId} issueId={issueId} />;
}, tracker);
