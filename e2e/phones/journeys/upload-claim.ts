/*
 * Puts a document onto the reply to a claim: first one that is too large, then one that meets
 * seven failures in a row, and at last one that gets through. The second stays attached through
 * all its failures, by way of its retry button, until it is removed. The arrivals are then
 * emptied, so that the final check sees only what came with the sent reply.
 */
import assert from 'node:assert/strict';
import {rmSync} from 'node:fs';
import {arrivalsAt} from '../arrivals';
import {type PhoneJourney} from '../runPhoneJourneys';

/**
 * The percent sign begins no valid escape, so decoding the bare name as part of an address would
 * throw.
 */
const name = 'Bill 7%.pdf';
const NO_LINE = 'No connection. Please check your network and try again.';

/** A document goes with the answer to a claim; whatever keeps it from arriving is told as what it is. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const arrivals = arrivalsAt(marketplace);
  // Gives back a function, so that an answer is planned only when its turn comes, not while the
  // table is built.
  const answers = (plan: object) => () => marketplace.next({path: '/uploadTvgClaimFile', ...plan});
  const troubles: [begin: () => void, words: string][] = [
    [answers({body: '<p>Log in to this Wi-Fi</p>', times: 4}), NO_LINE],
    [answers({body: {}}), 'The file got lost'],
    [answers({lose: 'call', times: 4}), NO_LINE],
    [() => (phone.isFull = true), 'Your phone has no room left. Please make some and try again.'],
    [() => phone.losesNetwork(), NO_LINE],
    [
      () => phone.files.forEach(file => rmSync(file)),
      'It is no longer on your phone. Please pick it again.',
    ],
  ];
  const attaches = async (content = '%PDF of a bill') => {
    phone.picks = [{name, mimeType: 'application/pdf', content}];
    await seller.presses('Attach file');
    await seller.presses('Upload file');
  };
  const hears = (words: string) => seller.sees(`Error while uploading ${name}. ${words}`);

  phone.startsApp({link: 'ovsellerapp://tvg'});
  await seller.logsIn('demo');
  await seller.presses('Awaiting Seller Response, 3');
  await seller.presses('CLM2612260115');
  await seller.types('The bill is enclosed', {into: 'Reply'});
  await attaches('x'.repeat(10_240_001));
  await seller.sees(`Error on file ${name}. Attachment size must NOT be more than 10MB`);
  await seller.leavesNoFiles();
  answers({status: 413, body: {message: 'The file is too large'}})();
  await attaches();
  await hears('The file is too large');
  phone.clockSpeed = 4;
  // The trouble that deletes the files has to stay last, as a retry after it would find nothing to
  // send.
  for (const [begin, words] of troubles) {
    begin();
    await seller.presses(`Retry ${name}`);
    await hears(words);
    phone.isFull = false;
    phone.findsNetwork();
  }
  await seller.presses(`Remove ${name}`);
  // Emptied in place, because the marketplace goes on pushing to this same array.
  arrivals.length = 0;

  await attaches();
  await seller.sees(`Remove ${name}`);
  await seller.presses('Send');
  await seller.sees('Your reply was sent.');
  await seller.leavesNoFiles();
  assert.deepEqual(arrivals, [
    {
      path: '/napi/payments-rest/uploadTvgClaimFile',
      fields: {},
      name,
      type: 'application/pdf',
      content: '%PDF of a bill',
    },
  ]);
};
