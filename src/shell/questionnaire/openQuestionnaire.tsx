import {type ReactElement} from 'react';
import {graphQLClient} from '@/runtime/graphql';
import {type ConfiguredSurvey} from './pageSurveys';
import {Questionnaire} from './Questionnaire';
import {GET_QUESTIONNAIRE, GET_QUESTIONNAIRE_BY_FEATURE, type Survey} from './requests';

async function fetchByFeature(featureName: string): Promise<Survey | null | undefined> {
  const query = GET_QUESTIONNAIRE_BY_FEATURE;
  const {data} = await graphQLClient.query({query, variables: {featureName}});
  return data?.surveyByFeatureName;
}

async function fetchByNumber(discoveryID: string): Promise<Survey | null | undefined> {
  const {data} = await graphQLClient.query({query: GET_QUESTIONNAIRE, variables: {discoveryID}});
  return data?.surveyByDiscoveryID && {...data.surveyByDiscoveryID, discoveryId: discoveryID};
}

/** The survey of a page, ready to be shown; nothing when the seller is not to be asked any more. */
export async function openQuestionnaire({
  page,
  featureName,
  discoveryId,
  questionOrderMap,
}: ConfiguredSurvey): Promise<ReactElement | undefined> {
  const survey = featureName
    ? await fetchByFeature(featureName)
    : Number(discoveryId)
      ? await fetchByNumber(String(discoveryId))
      : undefined;
  if (!survey?.visible || !survey.questionMappings?.length) return undefined;
  return (
    <Questionnaire
      page={page}
      survey={survey}
      source={featureName || Number(discoveryId)}
      questionOrderMap={questionOrderMap}
    />
  );
}
