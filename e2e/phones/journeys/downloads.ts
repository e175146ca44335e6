import assert from 'node:assert/strict';
import {readFileSync} from 'node:fs';
import {dirname} from 'node:path';
import {type PhoneJourney} from '../runPhoneJourneys';

/** A label and a workbook are shown at once, and lie where the seller finds them, and nowhere else. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  const place = `${phone.folder}/${phone.system === 'android' ? 'downloads' : 'documents'}`;
  phone.startsApp({link: 'ovsellerapp://orders'});
  await seller.logsIn('demo');
  await seller.sees('PRINT LABEL');
  // The first try is given up after half a minute, and the label fetched again.
  marketplace.next({path: '/label', lose: 'line'});
  phone.clockSpeed = 20;
  await seller.presses('PRINT LABEL');
  await seller.waitsForCall('/label');
  phone.clockSpeed = 1;
  const label = await seller.seesElsewhere();
  assert.match(readFileSync(label, 'latin1'), /^%PDF.*%%EOF\s*$/s);

  phone.opensLink('ovsellerapp://tvg');
  await seller.presses('DOWNLOAD 30 DAYS DATA');
  await seller.sees('claim_report.xlsx has been downloaded successfully!');
  const report = await seller.seesElsewhere();
  assert.equal(report, `${place}/claim_report.xlsx`);
  assert.equal(dirname(label), place);
  assert.deepEqual(phone.files.sort(), [report, label]);

  phone.showsFiles = false;
  phone.opensLink('ovsellerapp://orders');
  await seller.presses('PRINT LABEL');
  await seller.sees('No app can open this file');
};
