import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type ReplyDraft} from '@/kits/conversation';
import {useGQLQuery} from '@/runtime/graphql';
import {Failure, Loader} from '@/ui/display';
import {ClaimReply} from './ClaimReply';
import {Messages} from './Messages';
import {GET_CLAIM_CONVERSATION} from './requests';
import {TabContent} from './TabContent';

interface ConversationProps {
  incidentId: string;
  /** What the matter was before it was opened again. */
  parentId?: string;
  reply: ReplyDraft;
}

/** What seller and marketplace write to each other about a claim. */
export function Conversation({incidentId, parentId, reply}: ConversationProps) {
  const [{data, error}, {fetch}] = useGQLQuery(GET_CLAIM_CONVERSATION, {
    variables: {incident_id: incidentId, parent_incident_id: parentId ?? null},
    fetchPolicy: 'no-cache',
  });

  const {parentThread, incidentThread} = data?.getClaimConversation ?? {};
  // Once there, the box stays, whatever is allowed after an answer.
  const [isReplying, setReplying] = useState(false);
  if (incidentThread?.actionsAllowed?.REPLY && !isReplying) setReplying(true);

  const failure = error && (
    <Failure
      message="Unexpected error occurred while loading conversation data."
      onRetry={() => void fetch()}
    />
  );
  if (!data) return <TabContent style={styles.waiting}>{failure || <Loader />}</TabContent>;
  return (
    <TabContent>
      {parentThread && <Messages incident={parentThread} />}
      {incidentThread && <Messages incident={incidentThread} />}
      {failure}
      {isReplying && <ClaimReply reply={reply} messages={incidentThread?.threads} />}
    </TabContent>
  );
}

const styles = StyleSheet.create({waiting: {paddingVertical: 32}});
