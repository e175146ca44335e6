/*
 * Drives a screen wrapped in `withTutorial` through its tour by pressing labels, as a seller
 * would. Before each test the screen is rendered afresh and its tour started, so both tests begin
 * at the first step. Events sent to the page tracker collect in `events`, which is emptied each
 * time.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text, View} from 'react-native';
import {ftueStorage} from './ftueStorage';
import {TutorialView} from './TutorialView';
import {type TutorialProps, withTutorial} from './withTutorial';

/**
 * `menu` is listed and placed before `search`, so the tour opens on `search` only because `place`
 * sorts by `order`.
 */
const tutorialSteps = {
  menu: {id: 'menu', order: 2, text: 'More is in the menu'},
  search: {id: 'search', order: 1, text: 'Find an order'},
  share: {id: 'share', order: 3, text: 'Share it'},
};

let events: string[];
const PageEv = {target: (name: string) => ({plain: () => void events.push(name)})};

const Orders = withTutorial(
  ({startTutorial}: TutorialProps) => (
    <>
      <Text onPress={startTutorial}>Tutorial</Text>
      {Object.values(tutorialSteps).map(step => (
        <TutorialView key={step.id} {...step} testID={step.id} />
      ))}
    </>
  ),
  {PageEv, ftueKey: 'orders_tutorial', tutorialSteps},
);

/** Each step shows once its element has been measured. */
async function press(label: string) {
  fireEvent.press(screen.getByText(label));
  await act(async () => jest.advanceTimersByTime(500));
}

beforeEach(async () => {
  events = [];
  const measured = jest.mocked(View.prototype.measureInWindow);
  // Answers at once with x 10, y 100, width 200 and height 50.
  measured.mockImplementation(tell => tell(10, 100, 200, 50));
  render(<Orders />);
  await press('Tutorial');
});

test('a tour goes through its steps in order and back, and "Finish" completes it', async () => {
  expect(screen.getByText('Find an order')).toBeOnTheScreen();
  expect(screen.queryByText('Previous')).not.toBeOnTheScreen();
  await press('Next');
  await press('Next');
  expect(screen.getByText('Share it')).toBeOnTheScreen();
  expect(screen.queryByText('Skip')).not.toBeOnTheScreen();
  await press('Previous');
  expect(screen.getByText('More is in the menu')).toBeOnTheScreen();
  await press('Next');
  await press('Finish');
  expect(screen.queryByText('Share it')).not.toBeOnTheScreen();
  // The tour stopped on `share`, whose order 3 equals the highest order, so it counts as
  // completed.
  expect(events).toEqual(['Tutorial_Completed']);
  await expect(ftueStorage.isFTUE('orders_tutorial')).resolves.toBe(false);
});

test('"Skip" ends it early, and it can be started again', async () => {
  await expect(ftueStorage.isFTUE('never_shown')).resolves.toBe(true);
  await press('Next');
  await press('Skip');
  // `Next` led from order 1 to 2, short of 3, so stopping here counts as skipped.
  expect(events).toEqual(['Tutorial_Skipped']);
  await press('Tutorial');
  expect(screen.getByText('Find an order')).toBeOnTheScreen();
});
