import {type Area} from './area';

export type PerformanceScreens = {
  PerformanceHome: object | undefined;
  MetricDetails: object | undefined;
  Reviews: object | undefined;
};

/** How the shop does. */
export const performance: Area<PerformanceScreens> = {
  path: 'performance',
  screens: {
    PerformanceHome: {title: 'Performance', path: ''},
    MetricDetails: {title: 'Insights', path: 'detail/:widget'},
    Reviews: {title: 'Reviews', path: 'reviews'},
  },
};
