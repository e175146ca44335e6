import {useEffect, useState} from 'react';
import {type useReplyDraft} from '@/kits/conversation';
import {useGQLQuery} from '@/runtime/graphql';
import {Loader} from '@/ui/display';
import {ListError} from '@/ui/lists';
import {Page} from '@/ui/page';
import {ClaimReply} from './ClaimReply';
import {Messages} from './Messages';
import {GET_CLAIM_CONVERSATION} from './requests';

interface ConversationProps {
  incidentId: string;
  /** What the matter was before it was opened again. */
  parentId?: string;
  /** Changes when there is something new. */
  replies: number;
  reply: ReturnType<typeof useReplyDraft>;
}

/** What seller and marketplace write to each other about a claim. */
export function Conversation({incidentId, parentId, replies, reply}: ConversationProps) {
  const [{data, error}, {fetch}] = useGQLQuery(GET_CLAIM_CONVERSATION, {
    variables: {incident_id: incidentId, parent_incident_id: parentId ?? null},
    fetchPolicy: 'no-cache',
  });
  useEffect(() => {
    if (replies > 0) void fetch();
  }, [replies, fetch]);

  const {parentThread, incidentThread} = data?.getClaimConversation ?? {};
  // Once there, the box stays, whatever is allowed after an answer.
  const [isReplying, setReplying] = useState(false);
  if (incidentThread?.actionsAllowed?.REPLY && !isReplying) setReplying(true);

  const failure = error && (
    <ListError
      message="Unexpected error occurred while loading conversation data."
      action="RETRY"
      onRetry={() => void fetch()}
    />
  );
  if (!data) return failure || <Loader />;
  return (
    <Page.Scroll contentContainerStyle={{padding: 0}}>
      {parentThread && <Messages incident={parentThread} />}
      {incidentThread && <Messages incident={incidentThread} />}
      {failure}
      {isReplying && <ClaimReply reply={reply} />}
    </Page.Scroll>
  );
}
