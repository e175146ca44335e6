import assert from 'node:assert/strict';
import {type PlannedAnswer} from '../../../sandbox/plannedAnswers';
import {type PhoneJourney} from '../runPhoneJourneys';

/** What may come in place of a workbook. */
const answers: Omit<PlannedAnswer, 'path'>[] = [
  {body: '<!doctype html><title>Free Wi-Fi</title>'},
  {body: {message: 'No claims'}},
  {body: ''},
  {lose: 'answer', times: 4},
];

/** Where no workbook comes, or it finds no room, the seller hears so, and nothing of it stays on the phone. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const fails = async (words = 'Failed to download claim_report.xlsx!') => {
    await seller.presses('DOWNLOAD 30 DAYS DATA');
    await seller.sees(words);
    assert.deepEqual(phone.files, []);
    await seller.seesNoMore(words);
  };

  phone.startsApp({link: 'ovsellerapp://tvg'});
  await seller.logsIn('demo');
  await seller.sees('DOWNLOAD 30 DAYS DATA');
  // Messages go sooner, and what got lost is asked for again sooner.
  phone.clockSpeed = 10;
  for (const answer of answers) {
    marketplace.next({path: '/downloadClaimReport', ...answer});
    await fails();
  }
  phone.isFull = true;
  await fails('Your phone has no room left. Please make some and try again.');
  phone.isFull = false;
  await seller.presses('DOWNLOAD 30 DAYS DATA');
  await seller.sees('claim_report.xlsx has been downloaded successfully!');
};
