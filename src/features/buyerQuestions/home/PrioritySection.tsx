import {StyleSheet, View} from 'react-native';
import {Flag, ShowMoreButton} from '@/kits/buyerQuestions';
import {Failure, Loader} from '@/ui/display';
import {EmptyList} from '@/ui/lists';
import {Text} from '@/ui/text';
import {OvTextColor} from '@/ui/theme';
import {TutorialView} from '@/ui/tutorial';
import {showBookmark} from '../shared/lists';
import {type BuyerQuestion} from '../shared/records';
import {useBookmarks} from '../shared/useBookmarks';
import {QuestionRow, RowDivider} from './QuestionRow';
import {SectionTitle} from './SectionTitle';
import {tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {type usePriorityQuestions} from './useQuestionLists';

interface PrioritySectionProps {
  questions: ReturnType<typeof usePriorityQuestions>;
  status: string;
  /** So many questions there are, these and others. */
  count: number;
  hasTour: boolean;
  onOpen: (question: BuyerQuestion) => void;
}

/** The questions that this seller is to answer first. */
export function PrioritySection({questions, status, count, hasTour, onOpen}: PrioritySectionProps) {
  const {request, actions, helpers} = questions;
  const bookmark = useBookmarks(showBookmark);
  const rows = helpers.getList();
  const total = request.data?.total;

  const toggle = (question: BuyerQuestion) => {
    tracker.target(question.isBookmark ? 'Unflag' : 'Flag').click();
    void bookmark(question);
  };
  const showMore = () => {
    tracker.target('Show_More_PRIORITY').click();
    void actions.next(status);
  };

  const section = (
    <View>
      <SectionTitle>{total ? `Priority Questions (${total})` : 'Priority Questions'}</SectionTitle>
      {request.loading && <Loader style={count > 5 && styles.waiting} />}
      {request.error && (
        <Failure error={request.error} action="Retry" onRetry={() => actions.refresh(status)} />
      )}
      {request.data && rows.length === 0 && <EmptyList />}
      {rows.map((question, index) => (
        <View key={question.questionDetail.id}>
          {index > 0 && <RowDivider />}
          <QuestionRow
            product={question.productInfo}
            star={
              <Flag
                flagged={question.isBookmark ?? false}
                onPress={() => toggle(question)}
                tutorialStep={hasTour && index === 0 ? tutorialSteps.home_bookmark : undefined}
              />
            }
            onPress={() => onOpen(question)}>
            <Text color={OvTextColor.BlackPrimary}>{question.questionDetail.text}</Text>
          </QuestionRow>
        </View>
      ))}
      {request.nextLoading && <Loader />}
      {request.nextError && (
        <Failure error={request.nextError} action="Retry" onRetry={() => actions.next(status)} />
      )}
      {helpers.hasMore() && !request.nextLoading && !request.nextError && (
        <ShowMoreButton onPress={showMore} />
      )}
    </View>
  );
  return hasTour ? <TutorialView {...tutorialSteps.priority}>{section}</TutorialView> : section;
}

const styles = StyleSheet.create({
  /** The room of the first five and the button below them: other questions stay where they are. */
  waiting: {height: 432},
});
