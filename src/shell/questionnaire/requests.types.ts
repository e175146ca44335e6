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

export type GetSurveyDocument = TypedDocumentNode<
  {surveyByDiscoveryID: ({enable: boolean | null} & Survey) | null},
  {discoveryID: string}
>;

export type GetSurveyByFeatureDocument = TypedDocumentNode<
  {surveyByFeatureName: ({discoveryId: string | null} & Survey) | null},
  {featureName: string}
>;

export type SubmitQuestionnaireDocument = TypedDocumentNode<
  {questionnaireData: {status: string | null} | null},
  {qnVersion: string | number; answerMappings?: Array<AnswerMappingInputType | null> | null}
>;

export type SubmitSkippedQuestionnaireDocument = TypedDocumentNode<
  {skippedQuestionnaireData: {status: string | null} | null},
  {
    questionnaireId: string | number;
    questionStatuses?: Array<QuestionnaireStatusArgsType | null> | null;
  }
>;

export type UpdateClosedQuestionnaireDocument = TypedDocumentNode<
  {
    updateClosedQuestionnaire: {
      success: boolean | null;
      close_frequency: number | null;
      remaining_attempts: number | null;
    } | null;
  },
  {discoveryId?: string | null}
>;
