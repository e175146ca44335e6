/*
 * Attaches a HEIC photo to a new ticket and checks that it arrives as a JPEG under a matching
 * name. A file that is no picture is tried first and has to leave nothing on the phone.
 */
import assert from 'node:assert/strict';
import {arrivalsAt} from '../arrivals';
import {type PhoneJourney} from '../runPhoneJourneys';

const UPLOAD = 'Upload Pictures or documents';
const photo = {name: 'IMG_7.HEIC', mimeType: 'image/heic', content: '400x300 A broken lid'};

/** Photos as iPhones keep them go out as everybody can open them. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const arrivals = arrivalsAt(marketplace);
  phone.startsApp({link: 'ovsellerapp://support/SupportHome'});
  await seller.logsIn('drawer');
  await seller.presses('Create');
  await seller.presses('Listings');
  await seller.presses('A listing is blocked');

  phone.picks = [{...photo, content: 'No picture'}];
  await seller.presses(UPLOAD);
  await seller.leavesNoFiles();

  phone.picks = [photo];
  await seller.presses(UPLOAD);
  await seller.sees('IMG_7.jpg');
  await seller.presses('Remove');
  await seller.leavesNoFiles();
  // The first arrival has to be the photo: had the file that is no picture been sent, it would
  // stand here instead and the check would fail.
  const [{name, type, content}] = arrivals;
  assert.deepEqual([name, type, content], ['IMG_7.jpg', 'image/jpg', photo.content]);
};
