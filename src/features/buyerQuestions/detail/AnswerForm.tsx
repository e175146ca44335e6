import {useRef} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {type BuyerQnsStatus, getStatusMessage, Question} from '@/kits/buyerQuestions';
import {Button} from '@/ui/buttons';
import {TextField} from '@/ui/inputs';
import {Column, Flex, Row} from '@/ui/layout';
import {UnsentStrip} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type BuyerQuestion} from '../shared/records';
import {StatusMessage} from './StatusMessage';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {LONGEST_ANSWER, type useAnswers} from './useAnswers';

interface AnswerFormProps {
  question: BuyerQuestion;
  answers: ReturnType<typeof useAnswers>;
  /** Of the questions on the screen; what was sent just now is further. */
  status: BuyerQnsStatus;
  onSubmit: () => void;
  onFlag: () => void;
}

/** One question, and the seller's answer to it. */
export function AnswerForm({question, answers, status, onSubmit, onFlag}: AnswerFormProps) {
  const {questionDetail, isBookmark} = question;
  const {text, given, since, problem, mustChange, isSending, isSent, isEditing} =
    answers.draftOf(question);
  const box = useRef<TextInput>(null);
  const reached = isSent ? 'IN_REVIEW' : status;
  const reason = questionDetail.answerDetails?.[0]?.moderatorComment;
  const isKept = since !== undefined;
  const message = isEditing && !isKept ? '' : getStatusMessage(reached, reason);
  // An answer that was given is shown first, and changed only on purpose.
  const isToEdit = !isEditing && message !== '';

  const press = () => {
    tracker.target(isToEdit ? targets.EDIT : targets.SUBMIT).click();
    if (!isToEdit) return onSubmit();
    answers.edit(question);
    box.current?.focus();
  };

  return (
    <Column spacing={8} style={styles.form}>
      <Question
        text={questionDetail.text}
        flagged={isBookmark ?? undefined}
        onFlag={onFlag}
        flagStep={tutorialSteps.detail_bookmark}
      />
      <UnsentStrip since={since} giveUp={() => answers.giveUp(question)} />
      <TextField
        ref={box}
        multiline
        height={96}
        numberOfLines={3}
        placeholder="Type your answer here"
        accessibilityLabel="Your answer"
        value={text}
        editable={!isSending}
        onChangeText={typed => answers.type(question, typed)}
      />
      <Row justify="space-between" spacing={8}>
        <Flex>
          <Text role="alert" color={OvColors.Red8}>
            {problem}
          </Text>
        </Flex>
        <Text>{`${text.length}/${LONGEST_ANSWER}`}</Text>
      </Row>
      {isKept && <Text>{`“${given}”`}</Text>}
      <StatusMessage status={reached} message={message} />
      <Row justify="flex-end">
        <Button variant="outline" loading={isSending} disabled={mustChange} onPress={press}>
          {isToEdit ? 'Edit' : 'Submit'}
        </Button>
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({form: {padding: 12}});
