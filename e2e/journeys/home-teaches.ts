import {type Journey} from '../runJourneys';

/** A lesson plays over the dashboard, and the year is told in stories, the last of which leads on. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.scrollsTo('Fewer returns through better descriptions');
  await seller.presses('Fewer returns through better descriptions');
  const video = seller.page.frameLocator('iframe');
  await video.getByText('▶ fewer returns').waitFor();
  await seller.page.keyboard.press('Escape');
  await seller.page.locator('iframe').waitFor({state: 'detached'});

  await seller.presses('Your stories');
  await seller.presses('Next story');
  await seller.sees('What a year!');
  await seller.presses('Next story');
  await seller.presses('See your listings');
  await seller.isAt('/listings');
};
