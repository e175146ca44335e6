import {type Area} from './area';

export type FeedbackScreens = {FeedbackHome: undefined};

export const feedback: Area<FeedbackScreens> = {
  path: 'feedback',
  screens: {
    FeedbackHome: {
      title: 'Send feedback',
      path: '',
      load: async () => (await import('@/features/feedback/FeedbackHomeScreen')).FeedbackHomeScreen,
    },
  },
};
