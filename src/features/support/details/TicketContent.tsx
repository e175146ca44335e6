import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type IssueAttachment, type SupportIssue, ThreadView} from '@/kits/conversation';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {confirm} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {isUndefined} from '../shared/isUndefined';
import {TicketSummary} from '../shared/TicketSummary';
import {AdditionalFields} from './AdditionalFields';
import {AttachmentList} from './AttachmentList';
import {downloadAttachment} from './requests';
import {ResolvedBanner} from './ResolvedBanner';
import {targets, tracker} from './targets';
import {TicketReply} from './TicketReply';
import {type useReply} from './useReply';

const reportCopy = () => tracker.target(targets.TICKET_ID).action('COPY');

const reportToggle = (minimized: boolean) =>
  tracker.target(targets.THREAD).action(minimized ? 'MINIMIZED' : 'EXPANDED');

interface TicketContentProps {
  ticket: SupportIssue;
  issueId: string;
  reply: ReturnType<typeof useReply>;
}

export function TicketContent({ticket, issueId, reply}: TicketContentProps) {
  const [, {goToSupport}] = useAppNavigator();
  const {actionsAllowed, questionnaireId, surveyId} = ticket;
  const threads = ticket.threads ?? [];
  const attachments = ticket.attachments ?? [];
  const download = (file: IssueAttachment) => {
    tracker.target(targets.THREAD_ATTACHMENT).action('DOWNLOAD');
    void downloadAttachment(issueId, file);
  };

  // Once there, the reply box stays, whatever the ticket says after an answer.
  const [isReplying, setReplying] = useState(false);
  if (actionsAllowed?.REPLY && !isReplying) setReplying(true);

  const reopen = async () => {
    const target = tracker.target(targets.REOPEN);
    target.click();
    const isWanted = await confirm({
      title: 'Reopen ticket?',
      message:
        'This ticket will be reopened and support team will be notified about it.\nDo you want to reopen the ticket?',
      cancel: 'CANCEL',
      confirm: 'REOPEN',
    });
    if (isWanted) target.yes();
    else target.no();
    setReplying(isWanted);
  };
  const canRate =
    actionsAllowed?.TAKE_SURVEY === true && !isUndefined(questionnaireId) && !isUndefined(surveyId);
  const rate = () =>
    goToSupport({
      screen: 'SupportTicketFeedback',
      params: {props: {questionnaireId, surveyId, issueId: ticket.issueId ?? ''}},
    });

  return (
    <>
      <TicketSummary
        issue={ticket}
        showUpdated={false}
        onTicketIdCopy={reportCopy}
        style={styles.summary}
      />
      <AdditionalFields data={ticket.additionalFields} />
      {threads.map((thread, index) => (
        <ThreadView
          // With a new message, the first and the last one are open again.
          key={`${index} of ${threads.length}`}
          thread={thread}
          minimized={index > 0 && index < threads.length - 1}
          onToggle={reportToggle}
          renderFiles={() => (
            <AttachmentList attachments={thread.attachments} onDownload={download} />
          )}
        />
      ))}
      {attachments.length > 0 && (
        <View style={styles.block}>
          <Text type={TextType.CAPTION}>All attachments</Text>
          <AttachmentList attachments={attachments} onDownload={download} />
        </View>
      )}
      <ResolvedBanner ticket={ticket} />
      {isReplying && <TicketReply reply={reply} messages={threads} />}
      {canRate && (
        <View style={styles.block}>
          <Button onPress={rate}>Provide Feedback</Button>
        </View>
      )}
      {actionsAllowed?.REOPEN && !isReplying && (
        <View style={styles.block}>
          <Button variant="text" onPress={reopen}>
            Reopen the Ticket
          </Button>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  summary: {backgroundColor: OvColors.GrayBackground},
  block: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
});
