import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {cache} from '@/runtime/graphql';
import {CloseIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {ModalDrawer} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type QuestionOrderMap} from './pageSurveys/findSurvey';
import {QuestionsForm} from './QuestionsForm';
import {reportClosing} from './requests';
import {type Survey} from './requests.types';
import {ThankYou} from './ThankYou';
import {useQuestions} from './useQuestions';

const THANKS_DURATION = 2_000;

interface QuestionnaireProps {
  page: string;
  survey: Survey & {discoveryId: string | null};
  /** What the survey was found by: the name of a feature, or a number. */
  source: string | number;
  questionOrderMap: QuestionOrderMap | null;
}

/** The questions of a survey one after the other, and a word of thanks after the last. */
export function Questionnaire({page, survey, source, questionOrderMap}: QuestionnaireProps) {
  const isPageInFront = useIsFocused();
  const [isOpen, setOpen] = useState(true);
  const [isAnswered, setAnswered] = useState(false);
  const [{question, isLast}, {goOn}] = useQuestions(survey, questionOrderMap);

  const trackerOf = (discoveryFeatureName: string | number) =>
    registerPage(page, page, {Category: 'Feedback Handler', discoveryFeatureName}, ['MIXPANEL']);
  const track = (label: string) =>
    trackerOf(source).target('', label, {target: question.statement}).click();
  const trackOpening = useEffectEvent(() => track('Load Feedback'));
  useEffect(() => trackOpening(), []);

  /** Until the next start the cache answers for the server, at every visit of the page. */
  const askNoMore = () =>
    cache.modify({id: cache.identify(survey), fields: {visible: () => false}});

  const close = () => {
    track('Close Feedback');
    setOpen(false);
    askNoMore();
    void reportClosing(survey.discoveryId);
  };

  const thank = () => {
    askNoMore();
    setAnswered(true);
    setTimeout(() => setOpen(false), THANKS_DURATION);
  };

  const form = (
    <>
      <Row justify="space-between" style={styles.header}>
        <Text type={TextType.CAPTION}>Please answer to help us serve you better</Text>
        <CloseIcon color={OvColors.BlackLight} onPress={close} />
      </Row>
      <QuestionsForm
        key={question.id}
        questionnaireId={survey.id}
        question={question}
        isLast={isLast}
        // Answers have always been reported with a text here, also for a number.
        tracker={trackerOf(String(source))}
        onAnswered={isLast ? thank : goOn}
      />
    </>
  );

  return (
    <ModalDrawer
      isActive={isOpen && isPageInFront}
      DrawerComponent={isAnswered ? <ThankYou /> : form}
      closeDrawer={() => setOpen(false)}
    />
  );
}

const styles = StyleSheet.create({header: {paddingHorizontal: 16}});
