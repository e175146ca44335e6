import {readableNum, shortRupees} from '@/ui/format';
import {type PerformanceOverview} from './requests';

interface TierCell {
  title: string;
  tier?: string | null;
  value: string;
}

export interface TierCard {
  title: string;
  tier?: string | null;
  cells: TierCell[];
}

const percent = (value: number) => `${value}%`;

/** What the overview tells of each area. An area that the server leaves out has no card, a value no cell. */
export function tierCards({metrics}: PerformanceOverview): TierCard[] {
  const {sales, service_quality: service, customer_experience: experience} = metrics ?? {};
  const {revenue, units} = sales?.category ?? {};
  const {rtd_breaches: breaches, cancellations} = service?.category ?? {};
  const ratings = experience?.category?.product_quality_ratings;
  const cards = [
    {
      title: 'Sales Tier',
      area: sales,
      cells: [
        {title: 'Sales in Rupees', ...revenue, write: (value: number) => shortRupees(value)},
        {
          title: 'Sales in Units',
          ...units,
          write: (value: number) => `${readableNum(value)} ${units?.unit ?? ''}`.trim(),
        },
      ],
    },
    {
      title: 'Service Quality Tier',
      area: service,
      cells: [
        {title: 'Dispatch Breaches', ...breaches, write: percent},
        {title: 'Seller Cancellations', ...cancellations, write: percent},
      ],
    },
    {
      title: 'Customer Experience Tier',
      area: experience,
      cells: [
        {
          title: 'Customer Experience Score',
          tier: ratings?.tier,
          value: experience?.value,
          write: String,
        },
      ],
    },
  ];
  return cards.flatMap(({title, area, cells}) => {
    if (!area) return [];
    const shown = cells.flatMap(({title, tier, value, write}) =>
      value == null ? [] : {title, tier, value: write(value)},
    );
    return {title, tier: area.tier, cells: shown};
  });
}
