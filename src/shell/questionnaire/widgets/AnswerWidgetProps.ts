import {type Answer} from '../requests';
import {type QuestionnaireQuestion} from '../requests.types';

export interface AnswerWidgetProps {
  question: QuestionnaireQuestion;
  answer: Answer;
  /** An answer that is not complete can't be sent yet. */
  onAnswer: (answer: Answer, isComplete?: boolean) => void;
}
