import {registerPage} from '@/runtime/analytics';

export const targets = {SendFeedback: 'SendFeedback'};

export const tracker = registerPage('Feedback', 'FeedbackHome');
