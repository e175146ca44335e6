import {type Journey} from '../runJourneys';

/** A campaign's message takes the navbar's place, and gives it back when it is read. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/notifications');
  await seller.sees('Notifications');

  const message = 'Labels can be printed from Monday on';
  await seller.page.evaluate(
    content => dispatchEvent(new CustomEvent('campaign', {detail: content})),
    JSON.stringify({priority: 1, message}),
  );
  await seller.seesNoMore('Notifications');
  await seller.presses('Important Message!');
  await seller.presses(message);
  await seller.sees('Notifications');
};
