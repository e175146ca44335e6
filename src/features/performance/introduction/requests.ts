import {MakeRequest, type Optional} from '@/runtime/net';

/** Told in words, or by whether it is given at all. */
export type Benefit = Optional<{key: string; value: string; applicable: boolean}>;

export type StatusPage = Optional<{
  status: string;
  benchmarks_explanation_text: string;
  metric_status_benchmarks: Optional<{key: string; value: string}>[];
  metric_status_benefits: Benefit[];
}>;

type SellerTierBenchmarks = Optional<{
  /** "BRONZE", "SILVER" or "GOLD". */
  current_status: string;
  date_range: string;
  /** In the order of `statuses`. */
  status_benchmark_data: StatusPage[];
  explanation_text: string;
}>;

export const fetchBenchmarks = () =>
  MakeRequest<SellerTierBenchmarks>({path: 'metrics/benchmarks'});
