import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Animated, Keyboard, StyleSheet} from 'react-native';
import {type BuyerQnsStatus, getStatusMessage, toBuyerQnsStatus} from '@/kits/buyerQuestions';
import {type BuyerQuestionsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLatest} from '@/runtime/util';
import {askForRating, type Pace} from '@/shell/rating';
import {Button} from '@/ui/buttons';
import {DividerComponent, Failure, Loader, StateMessage} from '@/ui/display';
import {snackbar} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {type TutorialProps, withTutorial} from '@/ui/tutorial';
import {QuestionsPage} from '../shared/QuestionsPage';
import {type BuyerQuestion} from '../shared/records';
import {useBookmarks} from '../shared/useBookmarks';
import {AnswerForm} from './AnswerForm';
import {ProductDetails} from './ProductDetails';
import {QuestionSteps} from './QuestionSteps';
import {submitAnswerFetcher} from './requests';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {useAnswers} from './useAnswers';
import {useProductQuestions} from './useProductQuestions';
import {useSlide} from './useSlide';

/** After answers a seller is asked less often than elsewhere, and not for ever. */
const pace: Pace = {
  prefix: 'BUYERS_FEEDBACK_',
  nextWait: wait => wait + 6,
  longestWait: 20,
};
const RATED = 'BUYER_QNS_ANSWER';
const ratingEvents: Readonly<Record<string, string | undefined>> = {
  Attempt: 'ATTEMPT',
  Ignored: 'IGNORE',
};

/** Whether a question that is answered anew is still among those of its status. */
const staysIn = (status: BuyerQnsStatus) => status === 'IN_REVIEW' || status === 'BOOKMARK';

const askHowItWas = () =>
  askForRating({
    action: RATED,
    pace,
    message: 'How was your Buyer Questions experience',
    component: 'BUYER_QNS_SUBMIT',
    category: 'BuyerQns',
    onEvent: event => tracker.target(`FEEDBACK_${RATED}_${ratingEvents[event] ?? event}`).click(),
  });

type Params = NonNullable<BuyerQuestionsScreens['BuyerQnsDetail']>;

interface DetailProps extends Pick<TutorialProps, 'startTutorial'> {
  params: Params;
  status: BuyerQnsStatus;
}

function Detail({params, status, startTutorial}: DetailProps) {
  const {osn, questionId, navigationVal} = params;
  const isPriority = String(params.isPriority) === 'true';
  const navigation = useNavigation();
  const [pages, {loadMore, leave, showBookmark}] = useProductQuestions({
    osn,
    status,
    isPriority,
    questionId,
  });
  const {questions, total, loading, error, expectsMore} = pages;
  const bookmark = useBookmarks(showBookmark);
  const [slideStyle, slide] = useSlide();

  /** Until the seller moves on, it is the question that was asked for. */
  const [chosen, setChosen] = useState<number>();
  const first = questionId
    ? questions.findIndex(({questionDetail}) => questionDetail.id === questionId)
    : 0;
  const position = chosen ?? first;
  const question: BuyerQuestion | undefined = questions[position];
  const hasNext = position < questions.length - 1 || (!!question && expectsMore);
  const latest = useLatest({question, hasNext});

  const isInFront = ({questionDetail: {id}}: BuyerQuestion) =>
    navigation.isFocused() && latest.current.question?.questionDetail.id === id;
  const answers = useAnswers(async (question, answer) => {
    const sent = {osn, answer, navigation: navigationVal};
    const result = await submitAnswerFetcher(status, question, sent);
    if (result.error && !isInFront(question)) {
      const outcome = result.error.isUnknown ? 'may not have been sent' : 'was not sent';
      const text = `Your answer to “${question.questionDetail.text}” ${outcome}.`;
      snackbar.show({text, error: result.error, disableEllipsis: true});
    }
    return result;
  });

  const goTo = (next: number) => {
    tracker.target(next > position ? targets.NEXT : targets.PREV).click();
    slide(next > position ? 1 : -1);
    setChosen(next);
    // The next page comes before the seller gets to it.
    if (next >= questions.length - 1) void loadMore();
  };

  const answer = async (answered: BuyerQuestion) => {
    if (!(await answers.submit(answered))) return;
    if (!staysIn(status)) leave(answered.questionDetail.id);
    if (!navigation.isFocused()) return;
    const text = getStatusMessage('IN_REVIEW');
    // On a slow line the seller may be writing another answer by now.
    if (!isInFront(answered)) {
      snackbar.show({text});
      return;
    }
    Keyboard.dismiss();
    void askHowItWas();
    if (position < total - 1) {
      snackbar.show({text});
      // The page that was expected may have come empty meanwhile.
      if (latest.current.hasNext) goTo(position + 1);
      return;
    }
    snackbar.show({
      text,
      dismissable: true,
      onDismiss(dismissal) {
        if (dismissal !== 'closed') return;
        tracker.target(targets.SNACKBAR_CLOSE).click();
        if (navigation.isFocused()) navigation.goBack();
      },
    });
  };

  const flag = (flagged: BuyerQuestion) => {
    tracker.target(flagged.isBookmark ? targets.UNFLAG : targets.FLAG).click();
    void bookmark(flagged);
  };

  const hasQuestions = first >= 0 && questions.length > 0;
  return (
    <QuestionsPage
      title=""
      tracker={tracker}
      startTutorial={startTutorial}
      feedbackName="BuyerQns_L0_Feedback_TDM"
      request={{
        loading: loading && !hasQuestions,
        // A further page that failed is told of where its questions would stand.
        error: hasQuestions ? null : error,
        reload: loadMore,
      }}>
      {hasQuestions ? (
        <Page.Scroll contentContainerStyle={{padding: 0}}>
          <ProductDetails question={questions[0]} osn={osn} />
          <DividerComponent />
          <QuestionSteps
            position={position}
            count={total}
            onPrevious={position > 0 ? () => goTo(position - 1) : undefined}
            onNext={hasNext ? () => goTo(position + 1) : undefined}
          />
          <DividerComponent />
          {/* Stays also where a question is still awaited: without it the slide would stop halfway. */}
          <Animated.View style={[styles.slide, slideStyle]}>
            {question ? (
              <AnswerForm
                key={question.questionDetail.id}
                question={question}
                answers={answers}
                status={status}
                onSubmit={() => answer(question)}
                onFlag={() => flag(question)}
              />
            ) : loading ? (
              <Loader />
            ) : (
              // A page that was expected can also come empty.
              <Failure
                message="Some error occurred."
                onRetry={expectsMore ? loadMore : undefined}
              />
            )}
          </Animated.View>
        </Page.Scroll>
      ) : (
        <StateMessage
          title={
            questionId
              ? 'This question is no longer here. It may have been answered already.'
              : 'There are no such questions about this product.'
          }>
          <Button onPress={() => navigation.goBack()}>GO BACK</Button>
        </StateMessage>
      )}
    </QuestionsPage>
  );
}

type Props = ScreenProps<BuyerQuestionsScreens['BuyerQnsDetail']> & TutorialProps;

/** The questions about one product, to be answered one after the other. */
function BuyerQnsDetail({route, startTutorial}: Props) {
  const params = route.params ?? {};
  const status = toBuyerQnsStatus(params.status) ?? 'ASSIGNED';
  return (
    <Detail
      key={[params.osn, status, params.questionId].join(' ')}
      params={params}
      status={status}
      startTutorial={startTutorial}
    />
  );
}

export default withScreenTracking(
  withTutorial(BuyerQnsDetail, {PageEv: tracker, ftueKey: 'ftue_buyers_detail', tutorialSteps}),
  tracker,
);

const styles = StyleSheet.create({slide: {flexGrow: 1}});
