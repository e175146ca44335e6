import {gql, type TypedDocumentNode} from '@apollo/client';

export interface QuestionOption {
  id: string;
  statement: string;
}

export interface QuestionnaireQuestion {
  id: string;
  statement: string;
  answerType: string | null;
  optionType: string | null;
  options: QuestionOption[] | null;
}

// A type, not an interface: the cache identifies records of any fields.
export type Survey = {
  __typename?: string;
  /** The version of the questionnaire. */
  id: string;
  visible: boolean | null;
  /** Only told of a survey that was asked for by its feature's name. */
  discoveryId?: string | null;
  questionMappings: {question: QuestionnaireQuestion; sequence: number}[] | null;
};

const questionMappings = `
  questionMappings {
    id
    question {
      id
      statement
      answerType
      optionType
      options {
        id
        statement
      }
    }
    optional
    sequence
  }
`;

export const GET_QUESTIONNAIRE: TypedDocumentNode<
  {surveyByDiscoveryID: Survey | null},
  {discoveryID: string}
> = gql`
  query GetSurvey($discoveryID: String!) {
    surveyByDiscoveryID(discoveryID: $discoveryID) {
      id
      description
      ${questionMappings}
      visible
      enable
    }
  }
`;

export const GET_QUESTIONNAIRE_BY_FEATURE: TypedDocumentNode<
  {surveyByFeatureName: Survey | null},
  {featureName: string}
> = gql`
  query GetSurveyByFeature($featureName: String!) {
    surveyByFeatureName(featureName: $featureName) {
      id
      description
      ${questionMappings}
      visible
      discoveryId
    }
  }
`;

/** What a seller has said to a question. */
export interface Answer {
  optionIds?: string[];
  text?: string;
}

export const SUBMIT_QUESTIONNAIRE: TypedDocumentNode<
  unknown,
  {qnVersion: string; answerMappings: ({questionId: string} & Answer)[]}
> = gql`
  mutation submitQuestionnaire($qnVersion: ID!, $answerMappings: [AnswerMappingInputType]) {
    questionnaireData(qnVersion: $qnVersion, answerMappings: $answerMappings) {
      status
    }
  }
`;

export const SUBMIT_SKIPPED_QUESTIONNAIRE: TypedDocumentNode<
  unknown,
  {questionnaireId: string; questionStatuses: {questionId: number; status: string}[]}
> = gql`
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

export const UPDATE_CLOSED_QUESTIONNAIRE: TypedDocumentNode<unknown, {discoveryId?: string}> = gql`
  mutation UPDATE_CLOSED_QUESTIONNAIRE($discoveryId: String) {
    updateClosedQuestionnaire(discoveryId: $discoveryId) {
      success
      close_frequency
      remaining_attempts
    }
  }
`;
