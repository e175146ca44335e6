import {registerPage} from '@/runtime/analytics';

export const targets = {SendFeedback: 'SendFeedback'};

export default registerPage('Feedback', 'FeedbackHome');
