/*
 * Sends the photo of a new product twice: once given up while the answer is held back, once cut,
 * turned and sent again after the phone was full. The sent photo is then opened for replacement,
 * at first without room for it. Each part ends with no files left on the phone.
 */
import assert from 'node:assert/strict';
import {arrivalsAt} from '../arrivals';
import {pull} from '../natives/gestures';
import {type PhoneJourney} from '../runPhoneJourneys';

const newProduct = 'ovsellerapp://listings/brandApprovalCheck?context=ORVANTA&vertical=lunch_box';
const photo = {name: 'IMG_7.jpg', mimeType: 'image/jpeg', content: '400x300 A lunch box'};

/** The photo of a new product arrives as it was cut and turned, also from a phone that had been full. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  phone.startsApp({link: newProduct});
  await seller.logsIn('demo');
  await seller.presses('Rasoi Ratna');
  await seller.presses('CHECK BRAND');
  await seller.presses('CONFIRM AND NEXT');
  await seller.presses('Ok! Got It');

  await seller.presses('UPLOAD PHOTO');
  phone.picks = [{...photo, content: 'No picture'}];
  await seller.presses('Gallery');
  await seller.sees('Something went wrong');
  phone.picks = [photo];
  await seller.presses('RETRY');
  await seller.sees('Your photo');
  let answer = () => {};
  // The marketplace holds its answer until this resolves, which keeps the sending under way while
  // the seller leaves.
  const after = new Promise<void>(resolve => (answer = resolve));
  marketplace.next({path: '/product-image', after});
  await seller.presses('Send');
  await seller.sees('Sending your photo');
  await seller.presses('Back-Icon');
  await seller.presses('DISCARD');
  await seller.sees('UPLOAD PHOTO');
  answer();
  await seller.leavesNoFiles();

  // Recording starts only here, so the photo that was given up is not among the arrivals.
  const arrivals = arrivalsAt(marketplace);
  await seller.presses('UPLOAD PHOTO');
  await seller.presses('Gallery');
  await seller.sees('Your photo');
  const upperLeftCorner = phone.app.gestures.at(-4)!;
  await pull(phone.app, upperLeftCorner, 50, 50);
  await seller.presses('Rotate');
  phone.isFull = true;
  await seller.presses('Send');
  await seller.sees('Your phone has no room left. Please make some and try again.');
  // RETRY goes on from the one file that stays; a half-written one from the failed try would make
  // it two.
  assert.equal(phone.files.length, 1);
  phone.isFull = false;
  await seller.presses('RETRY');
  await seller.sees('REPLACE PHOTO');
  await seller.leavesNoFiles();

  phone.isFull = true;
  await seller.presses('REPLACE PHOTO');
  await seller.sees('Failed to download image');
  phone.isFull = false;
  await seller.presses('RETRY');
  await seller.sees('Your photo');
  await seller.presses('Back-Icon');
  await seller.leavesNoFiles();
  const [{path, type, content}] = arrivals;
  assert.deepEqual([path, type], ['/listings/product-image', 'image/jpeg']);
  // Pulling the corner by 50 took 75 pixels off the left and the top, so 400x300 became 325x225,
  // and 225x325 once turned by -90. The turn brings the lost top strip to the left and the lost
  // left strip to the bottom, hence the cut at 75,0.
  assert.equal(content, '225x325 A lunch box, turned by -90, cut at 75,0');
};
