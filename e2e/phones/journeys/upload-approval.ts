/*
 * Uploads a licence from a product's approval form, discards the form, and compares what the
 * marketplace got with what was picked. A second try on a full phone then has to end in a message.
 * The list of arrivals fills by itself while the app runs, and is compared after the first try.
 */
import assert from 'node:assert/strict';
import {arrivalsAt} from '../arrivals';
import {type PhoneJourney} from '../runPhoneJourneys';

/** A licence says which question it answers. Of an application that is given up nothing stays on the phone. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const arrivals = arrivalsAt(marketplace);
  phone.startsApp({link: 'ovsellerapp://listings/osnDetail?osn=HNY5C9FCQTZ4'});
  await seller.logsIn('demo');
  await seller.presses('APPLY FOR VERTICAL APPROVAL');
  phone.picks = [{name: 'licence.pdf', mimeType: 'application/pdf', content: '%PDF'}];
  await seller.presses('UPLOAD LICENCE');
  await seller.sees('Remove');
  await seller.presses('Back-Icon');
  await seller.presses('DISCARD');
  await seller.leavesNoFiles();
  assert.deepEqual(arrivals, [
    {
      path: '/dynamic_forms/upload',
      fields: {
        document_scenario: 'REGULATION',
        upload_file_path: 'regulations/licence',
        upload_file_param_name: 'licence',
      },
      name: 'licence.pdf',
      type: 'application/pdf',
      content: '%PDF',
    },
  ]);

  // The pick from before still stands, so the lack of room is what makes this try differ.
  await seller.presses('APPLY FOR VERTICAL APPROVAL');
  phone.isFull = true;
  await seller.presses('UPLOAD LICENCE');
  await seller.sees('Your phone has no room left. Please make some and try again.');
};
