/*
 * Shows a small screen with a guided tour. `tourSteps` makes the steps from their texts,
 * `GuidedPanel` spreads each step on the view it is about, and `withTutorial` gets the same steps
 * and hands down `startTutorial` for the button.
 */
import {SimpleButton} from '../../buttons/SimpleButton';
import {Row} from '../../layout/Row';
import {Text} from '../../text/Text';
import {tourSteps} from '../../tutorial/tour';
import {TutorialView} from '../../tutorial/TutorialView';
import {type TutorialProps, withTutorial} from '../../tutorial/withTutorial';
import {Sample} from '../Sample';

/**
 * The keys tie a text to its place: one that is renamed here must be renamed at its `TutorialView`
 * too. The card stands 300 further down, away from the first two.
 */
const tutorialSteps = tourSteps({
  search: 'Find an order by its number or by the name of the buyer.',
  menu: 'More is in the menu.',
  card: 'Tap an order to see where it is.',
});

const GuidedPanel = ({startTutorial}: TutorialProps) => (
  <>
    <Sample title="A screen with a tour">
      <Row justify="space-between">
        <TutorialView {...tutorialSteps.search}>
          <Text>Search</Text>
        </TutorialView>
        <TutorialView {...tutorialSteps.menu}>
          <Text>Menu</Text>
        </TutorialView>
      </Row>
      <SimpleButton title="Start the tour" onPress={startTutorial} />
    </Sample>
    <Sample title="Further down">
      <TutorialView {...tutorialSteps.card} style={{marginTop: 300}}>
        <Text>Order OD20417, packed</Text>
      </TutorialView>
    </Sample>
  </>
);

export const TourPanel = withTutorial(GuidedPanel, {ftueKey: 'gallery_tutorial', tutorialSteps});
