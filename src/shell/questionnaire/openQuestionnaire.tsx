import {type ReactElement} from 'react';
import {graphQLClient} from '@/runtime/graphql';
import {type ConfiguredSurvey} from './pageSurveys/findSurvey';
import {Questionnaire} from './Questionnaire';
import {GET_QUESTIONNAIRE, GET_QUESTIONNAIRE_BY_FEATURE} from './requests';

async function fetchSurvey({featureName, discoveryId}: ConfiguredSurvey) {
  if (featureName) {
    const variables = {featureName};
    const {data} = await graphQLClient.query({query: GET_QUESTIONNAIRE_BY_FEATURE, variables});
    return data?.surveyByFeatureName;
  }
  if (!discoveryId || !Number(discoveryId)) return undefined;
  const variables = {discoveryID: discoveryId};
  const {data} = await graphQLClient.query({query: GET_QUESTIONNAIRE, variables});
  return data?.surveyByDiscoveryID && {...data.surveyByDiscoveryID, discoveryId};
}

/** The survey of a page, ready to be shown; nothing when the seller is not to be asked any more. */
export async function openQuestionnaire(
  configured: ConfiguredSurvey,
): Promise<ReactElement | undefined> {
  const {page, featureName, discoveryId, questionOrderMap} = configured;
  const survey = await fetchSurvey(configured);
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
