import {type BuyerQuestionsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {sortByOrder, useChosen} from '@/runtime/util';
import {EmptyList} from '@/ui/lists';
import {CustomTabView} from '@/ui/tabs';
import {type TutorialProps, withTutorial} from '@/ui/tutorial';
import {QuestionsPage} from '../shared/QuestionsPage';
import {QuestionsTab} from './QuestionsTab';
import {questionTypesWithCountFetcher} from './requests';
import {tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';

type Props = ScreenProps<BuyerQuestionsScreens['BuyerQnsList']> & TutorialProps;

/** What buyers ask, by the kind of question. */
function BuyerQnsList({startTutorial}: Props) {
  const types = useLoad(questionTypesWithCountFetcher);
  const tabs = sortByOrder(types.data?.metaData);
  const [inFront, choose] = useChosen(tabs.map(({key}) => key));
  return (
    <QuestionsPage
      title="Buyer Questions"
      exit="menu"
      tracker={tracker}
      startTutorial={startTutorial}
      feedbackName="BuyerQns_L1_Feedback_TDM"
      request={types}>
      {tabs.length > 0 ? (
        <CustomTabView
          theme="inverted"
          navigationState={{
            index: tabs.findIndex(({key}) => key === inFront),
            isScrollEnabled: true,
            routes: tabs.map(({key, value}) => ({key, title: value ?? ''})),
          }}
          onIndexChange={index => choose(tabs[index].key)}
          renderScene={({route}) => {
            const place = tabs.findIndex(({key}) => key === route.key);
            return <QuestionsTab type={tabs[place]} hasTour={place === 0} />;
          }}
        />
      ) : (
        <EmptyList message="No buyer has asked anything yet." />
      )}
    </QuestionsPage>
  );
}

export default withScreenTracking(
  withTutorial(BuyerQnsList, {PageEv: tracker, ftueKey: 'buyer_qns_tutorial', tutorialSteps}),
  tracker,
);
