import {type Area} from './area';

export type PerformanceScreens = {
  PerformanceHome: object | undefined;
  PerformanceFTUE: object | undefined;
  MetricDetails: object | undefined;
  Reviews: object | undefined;
};

/** How the shop does. */
export const performance: Area<PerformanceScreens> = {
  path: 'performance',
  screens: {
    PerformanceHome: {
      title: 'Performance',
      path: '',
      load: async () =>
        (await import('@/features/performance/overview/PerformanceHomeScreen'))
          .PerformanceHomeScreen,
    },
    PerformanceFTUE: {
      title: 'Seller Tiering',
      load: async () =>
        (await import('@/features/performance/introduction/PerformanceFTUEScreen'))
          .PerformanceFTUEScreen,
    },
    MetricDetails: {title: 'Insights', path: 'detail/:widget'},
    Reviews: {title: 'Reviews', path: 'reviews'},
  },
};
