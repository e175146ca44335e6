import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {type ScreenProps, type SupportScreens} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {ownWords, useAction, useLoadOnce} from '@/runtime/net';
import {RemoteImages} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {alert} from '@/ui/overlays';
import {Page, TitledPage, useKept, useUnsaved} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {type GivenAnswers, QuestionList} from './QuestionList';
import {getQuestionnaire, submitAnswers} from './requests';

const tracker = registerPage('Support', 'Ticket_Feedback');

type Props = ScreenProps<SupportScreens['SupportTicketFeedback']>;

/** How the seller found the help with a ticket. */
export default withScreenTracking(function TicketFeedback({route}: Props) {
  const {questionnaireId, surveyId, issueId} = route.params.props;
  const navigation = useNavigation();
  const questionnaire = useLoadOnce(getQuestionnaire, questionnaireId ?? '');
  const name = `ticket feedback/${surveyId}`;
  const [given, setGiven] = useState(useKept<GivenAnswers>(name) ?? {});
  const isBegun = !!questionnaire.data && Object.values(given).some(Boolean);
  const unsaved = useUnsaved({name, work: isBegun ? given : undefined});

  const send = useAction(async (answerMappings: object[]) => {
    tracker.target('Submitted').action('SUBMIT');
    const answers = {entityId: surveyId, qnVersion: questionnaireId, answerMappings};
    const {error} = await unsaved.send(() => submitAnswers(issueId ?? '', answers));
    if (error) {
      tracker.target('Failure').action('FAILURE');
      const words =
        'Sorry, we could not record your feedback at the moment.\nPlease try again later';
      // What was answered stays, to be sent again.
      return alert('Oops!', ownWords(error, words));
    }
    tracker.target('Successfull').action('SUCCESS');
    await alert('Thank you!!', 'Your feedback helps us improve our services');
    if (navigation.isFocused()) navigation.goBack();
  });

  const mappings = questionnaire.data?.questionMappings;
  return (
    <TitledPage title="Support Ticket Review" exit="cross" request={questionnaire}>
      <Page.Scroll keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        <Row justify="flex-start" spacing={12}>
          <Image source={{uri: RemoteImages.FEEDBACK_SENT}} style={styles.picture} />
          <Column flex={1}>
            <Text type={TextType.SUBTITLE} style={styles.heading}>
              We value your feedback
            </Text>
            <Text>{`Ref Number : ${issueId}`}</Text>
          </Column>
        </Row>
        {mappings && (
          <QuestionList
            mappings={mappings}
            given={given}
            onGive={setGiven}
            isSending={send.busy}
            onSubmit={send.run}
          />
        )}
      </Page.Scroll>
    </TitledPage>
  );
}, tracker);

const styles = StyleSheet.create({
  content: {gap: 24},
  picture: {width: 60, height: 60},
  heading: {fontWeight: 'bold'},
});
