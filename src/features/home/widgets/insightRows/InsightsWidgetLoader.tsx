import {Skeleton} from '@/ui/display';

const row = {bars: [{width: 30, height: 30, radius: 6}, {width: 146}]};

const rows = [
  {bars: [{width: 24, height: 24, radius: 12}, {width: 146}]},
  {bars: []},
  row,
  row,
  row,
];

export const InsightsWidgetLoader = () => <Skeleton rows={rows} />;
