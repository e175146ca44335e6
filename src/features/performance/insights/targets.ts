import {registerPage} from '@/runtime/analytics';

/** Of the page, and of each chart card on it. */
export const tracker = registerPage('Metric-Detail', 'Insights');
