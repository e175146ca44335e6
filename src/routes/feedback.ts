import {type Area} from './area';

export type FeedbackScreens = {FeedbackHome: undefined};

export const feedback: Area<FeedbackScreens> = {
  path: 'feedback',
  screens: {
    FeedbackHome: {
      title: 'Send feedback',
      path: '',
      load: () => import('@/features/feedback/FeedbackHomeScreen'),
    },
  },
};
