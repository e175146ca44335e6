import {Skeleton} from '@/ui/display';
import {headerBars} from './WidgetHeader';

const row = {bars: [{width: 30, height: 30, radius: 6}, {width: 146}]};

const rows = [...headerBars, row, row, row];

/** Stands in for a widget of insights, and for all that have no shape of their own. */
export const InsightsWidgetLoader = () => <Skeleton rows={rows} />;
