import {gql, mutate} from '@/runtime/graphql';
import {
  type GetSurveyByFeatureDocument,
  type GetSurveyDocument,
  type SubmitQuestionnaireDocument,
  type SubmitSkippedQuestionnaireDocument,
  type UpdateClosedQuestionnaireDocument,
} from './requests.types';

const SURVEY = gql`
  fragment Survey on ShellSurvey {
    id
    description
    visible
    questionMappings {
      id
      question {
        ...QuestionnaireQuestion
      }
      optional
      sequence
    }
  }
  fragment QuestionnaireQuestion on ShellSurveyQuestion {
    id
    statement
    answerType
    optionType
    options {
      ...QuestionOption
    }
  }
  fragment QuestionOption on ShellSurveyOption {
    id
    statement
  }
`;

export const GET_QUESTIONNAIRE: GetSurveyDocument = gql`
  query GetSurvey($discoveryID: String!) {
    surveyByDiscoveryID(discoveryID: $discoveryID) {
      ...Survey
      enable
    }
  }
  ${SURVEY}
`;

export const GET_QUESTIONNAIRE_BY_FEATURE: GetSurveyByFeatureDocument = gql`
  query GetSurveyByFeature($featureName: String!) {
    surveyByFeatureName(featureName: $featureName) {
      ...Survey
      discoveryId
    }
  }
  ${SURVEY}
`;

/** What a seller has said to a question. */
export interface Answer {
  optionIds?: string[];
  text?: string;
}

const SUBMIT_QUESTIONNAIRE: SubmitQuestionnaireDocument = gql`
  mutation submitQuestionnaire($qnVersion: ID!, $answerMappings: [AnswerMappingInputType]) {
    questionnaireData(qnVersion: $qnVersion, answerMappings: $answerMappings) {
      status
    }
  }
`;

const SUBMIT_SKIPPED_QUESTIONNAIRE: SubmitSkippedQuestionnaireDocument = gql`
  mutation submitSkippedQuestionnaire(
    $questionnaireId: ID!
    $questionStatuses: [QuestionnaireStatusArgsType]
  ) {
    skippedQuestionnaireData(
      questionnaireId: $questionnaireId
      questionStatuses: $questionStatuses
    ) {
      status
    }
  }
`;

const UPDATE_CLOSED_QUESTIONNAIRE: UpdateClosedQuestionnaireDocument = gql`
  mutation UPDATE_CLOSED_QUESTIONNAIRE($discoveryId: String) {
    updateClosedQuestionnaire(discoveryId: $discoveryId) {
      success
      close_frequency
      remaining_attempts
    }
  }
`;

const unseen = {changes: 'nobody sees'} as const;

export const submitAnswers = (qnVersion: string, answers: ({questionId: string} & Answer)[]) =>
  mutate(SUBMIT_QUESTIONNAIRE, {qnVersion, answerMappings: answers}, unseen);

/** Questions that the answers before them made needless. */
export const reportSkipped = (questionnaireId: string, questionIds: unknown[]) => {
  const questionStatuses = questionIds.map(id => ({questionId: Number(id), status: 'COMPLETED'}));
  return mutate(SUBMIT_SKIPPED_QUESTIONNAIRE, {questionnaireId, questionStatuses}, unseen);
};

export const reportClosing = (discoveryId: string | number | null) =>
  // Told as a number, too, but taken back as a text alone.
  mutate(UPDATE_CLOSED_QUESTIONNAIRE, {discoveryId: discoveryId?.toString()}, unseen);
