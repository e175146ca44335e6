import {type Area} from './area';

export type PerformanceScreens = {
  PerformanceHome: object | undefined;
  PerformanceFTUE: object | undefined;
  /** The page's name, and whatever else its link says. */
  MetricDetails: {widget: string} & Record<string, string>;
  /** What its link says: it decides which reviews are listed. */
  Reviews: Record<string, string> | undefined;
};

/** How the shop does. */
export const performance: Area<PerformanceScreens> = {
  path: 'performance',
  screens: {
    PerformanceHome: {
      title: 'Performance',
      path: '',
      load: () => import('@/features/performance/overview/PerformanceHomeScreen'),
    },
    PerformanceFTUE: {
      title: 'Seller Tiering',
      load: () => import('@/features/performance/introduction/PerformanceFTUEScreen'),
    },
    MetricDetails: {
      title: 'Insights',
      path: 'detail/:widget',
      load: () => import('@/features/performance/insights/MetricDetailsScreen'),
    },
    Reviews: {
      title: 'Reviews',
      path: 'reviews',
      load: () => import('@/features/performance/reviews/ReviewsScreen'),
    },
  },
};
