import {MakeRequest, type Optional} from '@/runtime/net';

type Metric = Optional<{tier: string; value: number; unit: string}>;

interface Area<Category extends string> extends Metric {
  category?: Partial<Record<Category, Metric | null>> | null;
}

export type PerformanceOverview = Optional<{
  /** As ISO text or in milliseconds. */
  from_date: string | number;
  end_date: string | number;
  trending_tier: string;
  metrics: Optional<{
    sales: Area<'revenue' | 'units'>;
    service_quality: Area<'rtd_breaches' | 'cancellations'>;
    customer_experience: Area<'product_quality_ratings'>;
  }>;
}>;

export const fetchOverview = () => MakeRequest<PerformanceOverview>({path: 'metrics/v2'});
