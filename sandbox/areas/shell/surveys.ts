import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';

const options = (questionId: number, statements: string[]) =>
  statements.map((statement, index) => ({id: questionId * 10 + index + 1, statement}));

const question = (
  id: number,
  optionType: string,
  statement: string,
  statements: string[] = [],
  answerType = 'SINGLE',
) => ({id, statement, answerType, optionType, options: options(id, statements)});

const stars = ['1', '2', '3', '4', '5'];

/** The pages whose sellers are asked, and what they are asked there. */
const questionnaires = [
  {
    id: 701,
    discoveryId: '42',
    page: 'SellerPalvaro',
    featureName: '',
    description: 'Partner services',
    questions: [
      question(101, 'BUTTON', 'Have you worked with a partner?', ['Yes', 'No']),
      question(102, 'STAR', 'How was the partner?', stars, 'SINGLEWITHTEXT'),
      question(103, 'CHECKBOXWITHTEXTORRADIO', 'What do you need help with?', [
        'Photos',
        'Catalogue',
        'Taxes',
        'Nothing at the moment',
      ]),
    ],
  },
  {
    id: 702,
    discoveryId: '43',
    page: 'CustomerFeedbackInsights',
    featureName: 'quality_insights',
    description: 'Quality insights',
    questions: [
      question(201, 'SMILEY', 'How do you like this page?', stars, 'SINGLEWITHTEXT'),
      question(202, 'TEXT', 'What is missing here?'),
    ],
  },
  {
    id: 703,
    discoveryId: '44',
    page: 'AttributeInsights',
    featureName: 'selection_insights',
    description: 'Selection insights',
    questions: [
      question(301, 'OPTIONSWITHTEXT', 'How do you find new products to sell?', [
        'On this page',
        'From my suppliers',
        'In another way',
      ]),
      question(302, 'CHECKBOXWITHTEXT', 'What do you look at first?', [
        'Price',
        'Demand',
        'Others',
      ]),
    ],
  },
];

type Survey = (typeof questionnaires)[number];

/** Whoever has not worked with a partner is not asked how the partner was. */
const questionOrderMap = {101: {1011: 102, 1012: 103}};

const answered = remember((_shop: Shop) => new Set<string>());
const closed = remember((_shop: Shop) => new Set<string>());

function toReply(shop: Shop, survey?: Survey) {
  if (!survey) return null;
  const last = survey.questions[survey.questions.length - 1];
  const isDone = answered(shop).has(String(last.id)) || closed(shop).has(survey.discoveryId);
  return {
    ...survey,
    visible: !isDone,
    enable: true,
    questionMappings: survey.questions.map((asked, index) => ({
      id: asked.id,
      question: asked,
      optional: false,
      sequence: index + 1,
    })),
  };
}

const pages = questionnaires.map(({page, featureName, discoveryId}) => ({
  page,
  featureName,
  discoveryId,
}));

interface Answer {
  questionId: string;
  optionIds?: string[];
  text?: string;
}

export const surveys: Area = {
  rootFields: {
    /** Each shop is asked on one page alone. */
    getFeedbackConfig: (_: object, {shop}: SellerCall) => ({
      questionOrderMap,
      appFeedbackList: [pages[shop.seller.seed % pages.length]],
      webFeedbackList: [],
    }),

    surveyByDiscoveryID: ({discoveryID}: {discoveryID: string}, {shop}: SellerCall) =>
      toReply(
        shop,
        questionnaires.find(({discoveryId}) => discoveryId === discoveryID),
      ),

    surveyByFeatureName: ({featureName}: {featureName: string}, {shop}: SellerCall) =>
      toReply(
        shop,
        questionnaires.find(survey => survey.featureName === featureName),
      ),

    questionnaireData(
      {qnVersion, answerMappings}: {qnVersion: string; answerMappings: Answer[]},
      {shop}: SellerCall,
    ) {
      const survey = questionnaires.find(({id}) => String(id) === qnVersion);
      for (const {questionId, optionIds = []} of answerMappings) {
        const asked = survey?.questions.find(({id}) => String(id) === questionId);
        const known = asked?.options.map(({id}) => String(id));
        if (!optionIds.every(id => known?.includes(id))) {
          throw new Refusal(400, {message: `Question ${questionId} has no such answer`});
        }
        answered(shop).add(questionId);
      }
      return {status: 'SUCCESS'};
    },

    skippedQuestionnaireData: () => ({status: 'SUCCESS'}),

    updateClosedQuestionnaire({discoveryId}: {discoveryId?: string}, {shop}: SellerCall) {
      closed(shop).add(discoveryId ?? '');
      return {success: true, close_frequency: 1, remaining_attempts: 2};
    },
  },
  schema: /* GraphQL */ `
    extend type Query {
      getFeedbackConfig: ShellFeedbackConfig
      surveyByDiscoveryID(discoveryID: String!): ShellSurvey
      surveyByFeatureName(featureName: String!): ShellSurvey
    }
    extend type Mutation {
      questionnaireData(qnVersion: ID!, answerMappings: [AnswerMappingInputType]): ShellSurveyStatus
      skippedQuestionnaireData(
        questionnaireId: ID!
        questionStatuses: [QuestionnaireStatusArgsType]
      ): ShellSurveyStatus
      updateClosedQuestionnaire(discoveryId: String): ShellClosedSurvey
    }
    type ShellFeedbackConfig {
      questionOrderMap: JSON
      appFeedbackList: [ShellSurveyPage!]
      webFeedbackList: [ShellSurveyPage!]
    }
    type ShellSurveyPage {
      featureName: String
      discoveryId: String
      page: String!
    }
    type ShellSurvey {
      id: ID!
      description: String
      visible: Boolean
      enable: Boolean
      discoveryId: String
      questionMappings: [ShellSurveyMapping!]
    }
    type ShellSurveyMapping {
      id: ID
      question: ShellSurveyQuestion!
      optional: Boolean
      sequence: Int!
    }
    type ShellSurveyQuestion {
      id: ID!
      statement: String!
      answerType: String
      optionType: String
      options: [ShellSurveyOption!]
    }
    type ShellSurveyOption {
      id: ID!
      statement: String!
    }
    input AnswerMappingInputType {
      questionId: ID
      optionIds: [ID]
      text: String
    }
    input QuestionnaireStatusArgsType {
      questionId: Int
      status: String
    }
    type ShellSurveyStatus {
      status: String
    }
    type ShellClosedSurvey {
      success: Boolean
      close_frequency: Int
      remaining_attempts: Int
    }
  `,
};
