import {MakeRequest} from '@/runtime/net';

export const sendFeedback = ({appUseful, message}: {appUseful: boolean; message: string}) =>
  MakeRequest({
    method: 'post',
    changes: 'nobody sees',
    path: '/feedback',
    body: {is_satisfied: appUseful, message},
  });
