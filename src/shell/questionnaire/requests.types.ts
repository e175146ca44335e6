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
    question: QuestionnaireQuestion;
    optional: boolean | null;
    sequence: number;
  }> | null;
};

export type QuestionnaireQuestion = {
  id: string;
  statement: string;
  answerType: string | null;
  optionType: string | null;
  options: QuestionOption[] | null;
};

export type QuestionOption = {id: string; statement: string};

export type GetSurveyDocument = TypedDocumentNode<
  {surveyByDiscoveryID: (Survey & {enable: boolean | null}) | null},
  {discoveryID: string}
>;

export type GetSurveyByFeatureDocument = TypedDocumentNode<
  {surveyByFeatureName: (Survey & {discoveryId: string | null}) | null},
  {featureName: string}
>;

export type SubmitQuestionnaireDocument = TypedDocumentNode<
  {questionnaireData: {status: string | null} | null},
  {qnVersion: string; answerMappings?: Array<AnswerMappingInputType | null> | null}
>;

export type SubmitSkippedQuestionnaireDocument = TypedDocumentNode<
  {skippedQuestionnaireData: {status: string | null} | null},
  {questionnaireId: string; questionStatuses?: Array<QuestionnaireStatusArgsType | null> | null}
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
