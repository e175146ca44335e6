import {BulkActionConfirmationMsg, BulkActionFailureMsg, BulkActionSuccessMsg} from './actions';

test.each([
  [BulkActionConfirmationMsg('ARCHIVE', 1), 'Are you sure you want to Archive 1 listing ?'],
  [BulkActionConfirmationMsg('ACTIVATE', 0), 'Are you sure you want to activate 0 listings ?'],
  [
    BulkActionConfirmationMsg('OPTOUT', 2, true),
    'Are you sure you want to Opt-Out of Loyvia Program for 2 listings ?',
  ],
  [
    BulkActionSuccessMsg('DEACTIVATE', 1),
    'Successfully Deactivated 1 listing. It may take upto 5 mins to reflect the changes',
  ],
  [
    BulkActionSuccessMsg('OPTIN', 3, false),
    'Successfully Opted-In for Surelane Program for 3 listings. It may take upto 5 mins to reflect the changes',
  ],
  [BulkActionFailureMsg('ARCHIVE', 3, 2), 'Failed to Archive (2/5)'],
  [BulkActionFailureMsg('OPTIN', 0, 1), 'Failed to Opt-In for Surelane Program (1/1)'],
  [BulkActionFailureMsg('ACTIVATE', 0, 1), 'Failed to Activate (1/1) listings'],
])('%s', (text, expected) => expect(text).toBe(expected));
