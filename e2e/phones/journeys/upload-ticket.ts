/*
 * Offers a new ticket a file one byte over 10,240,000 and then a small one with an awkward name,
 * and submits the ticket with the second. Recording starts before either is picked, so the
 * comparison at the end also shows that the first was not sent.
 */
import assert from 'node:assert/strict';
import {arrivalsAt} from '../arrivals';
import {type PhoneJourney} from '../runPhoneJourneys';

const UPLOAD = 'Upload Pictures or documents';
const bill = {name: 'Bill 7% [copy].v2.pdf', mimeType: 'application/pdf', content: '%PDF'};

/** A document goes with a ticket, whatever it is called. One that is too large stays where it was. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const arrivals = arrivalsAt(marketplace);
  phone.startsApp({link: 'ovsellerapp://support/SupportHome'});
  await seller.logsIn('drawer');
  await seller.presses('Create');
  await seller.presses('Listings');
  await seller.presses('A listing is blocked');
  await seller.types('It has no fault', {into: 'Describe the issue'});

  phone.picks = [{...bill, content: 'x'.repeat(10_240_001)}];
  await seller.presses(UPLOAD);
  await seller.sees('Attachment size must NOT be more than 10MB');
  await seller.leavesNoFiles();

  phone.picks = [bill];
  await seller.presses(UPLOAD);
  await seller.sees('Bill_7% [copy]_v2.pdf');
  await seller.presses('SUBMIT');
  await seller.presses('OK');
  await seller.leavesNoFiles();
  // The page shows the first space and the inner dot as underscores; on the way out the brackets
  // become hyphens as well.
  assert.deepEqual(arrivals, [
    {
      path: '/support/attachments',
      fields: {},
      name: 'Bill_7% -copy-_v2.pdf',
      type: 'application/pdf',
      content: '%PDF',
    },
  ]);
};
