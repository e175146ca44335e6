import {nextStep} from './participation';

const file = (fileStatus: {validateStatus?: string; updateStatus?: string}) => ({
  managedListing: {
    type: null,
    fileStatus: {validateStatus: null, updateStatus: null, ...fileStatus},
  },
});
const joined = {participationStatus: 'OPTED_IN'};
const left = {participationStatus: 'OPTED_OUT', isReOptinEligible: true};
const open = {participationStatus: 'NOT_OPTED'};

test.each([
  [joined, 'optOut'],
  [{...joined, listingCount: 0}, 'optOut'],
  [{...joined, forbiddenActions: ['OPT_OUT']}, undefined],
  [{...joined, ...file({updateStatus: 'IN_PROCESS'})}, 'optOut'],
  [{...joined, ...file({updateStatus: 'FAILED'})}, undefined],
  [{...joined, managedListing: {type: null, fileStatus: null}}, undefined],
  [{...joined, offerStatus: 'EXPIRED'}, undefined],
  [left, 'reOptIn'],
  [{...left, listingCount: 0}, undefined],
  [{...left, isReOptinEligible: false}, undefined],
  [open, 'optIn'],
  [{...open, listingCount: 0}, undefined],
  [{...open, ...file({validateStatus: 'IN_PROGRESS'})}, undefined],
  [{...open, offerStatus: 'DISABLED'}, undefined],
  [{}, undefined],
])('%j allows %s', (offer, step) => {
  expect(nextStep(offer, true)).toBe(step);
});

test('while joining is switched off, leaving is not', () => {
  expect([open, joined].map(offer => nextStep(offer, false))).toEqual([undefined, 'optOut']);
});
