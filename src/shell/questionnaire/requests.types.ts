// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {
  type AnswerMappingInputType,
  type QuestionnaireStatusArgsType,
} from '@/runtime/graphql/inputs.types';

export type Survey = {
  id: string;
  description: string | null;
  visible: boolean | null;
  questionMappings: Array<{
    id: string | null;
    optional: boolean | null;
    sequence: number;
    question: QuestionnaireQuestion;
  }> | null;
};

export type QuestionnaireQuestion = {
  id: string;
  statement: string;
  answerType: string | null;
  optionType: string | null;
  options: Array<QuestionOption> | null;
};

export type QuestionOption = {id: string; statement: string};

export type GetSurveyQueryVariables = {
  discoveryID: string;
};

export type GetSurveyQuery = {surveyByDiscoveryID: ({enable: boolean | null} & Survey) | null};

export type GetSurveyByFeatureQueryVariables = {
  featureName: string;
};

export type GetSurveyByFeatureQuery = {
  surveyByFeatureName: ({discoveryId: string | null} & Survey) | null;
};

export type SubmitQuestionnaireMutationVariables = {
  qnVersion: string | number;
  answerMappings?: Array<AnswerMappingInputType | null | undefined> | null | undefined;
};

export type SubmitQuestionnaireMutation = {questionnaireData: {status: string | null} | null};

export type SubmitSkippedQuestionnaireMutationVariables = {
  questionnaireId: string | number;
  questionStatuses?: Array<QuestionnaireStatusArgsType | null | undefined> | null | undefined;
};

export type SubmitSkippedQuestionnaireMutation = {
  skippedQuestionnaireData: {status: string | null} | null;
};

export type UpdateClosedQuestionnaireMutationVariables = {
  discoveryId?: string | null | undefined;
};

export type UpdateClosedQuestionnaireMutation = {
  updateClosedQuestionnaire: {
    success: boolean | null;
    close_frequency: number | null;
    remaining_attempts: number | null;
  } | null;
};

export type GetSurveyDocument = TypedDocumentNode<GetSurveyQuery, GetSurveyQueryVariables>;

export type GetSurveyByFeatureDocument = TypedDocumentNode<
  GetSurveyByFeatureQuery,
  GetSurveyByFeatureQueryVariables
>;

export type SubmitQuestionnaireDocument = TypedDocumentNode<
  SubmitQuestionnaireMutation,
  SubmitQuestionnaireMutationVariables
>;

export type SubmitSkippedQuestionnaireDocument = TypedDocumentNode<
  SubmitSkippedQuestionnaireMutation,
  SubmitSkippedQuestionnaireMutationVariables
>;

export type UpdateClosedQuestionnaireDocument = TypedDocumentNode<
  UpdateClosedQuestionnaireMutation,
  UpdateClosedQuestionnaireMutationVariables
>;
