import {firebaseAnalyticsCalls} from '@/platform/firebaseRecorder';
import {reportPageEvent} from './reportPageEvent';

const client_id = 'no-firebase';

test.each([
  [
    {id: 'logEvent', event: 'otp_sent', otp_sent: {step: 2}},
    [
      {name: 'logEvent', args: ['otp_sent', {client_id, step: 2}]},
      {name: 'setUserProperties', args: [{client_id}]},
    ],
  ],
  [{id: 'other', event: 'otp_sent'}, []],
  [{id: 'logEvent', event: ''}, []],
  ['text', []],
])('the page reports %j', async (logEvent, reported) => {
  firebaseAnalyticsCalls.length = 0;
  await reportPageEvent({logEvent});
  expect(firebaseAnalyticsCalls.filter(({name}) => name !== 'getAppInstanceId')).toEqual(reported);
});
