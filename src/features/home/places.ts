import {type ComponentType} from 'react';
import {type DCSConfig} from '@/runtime/stores';
import {SystemAlerts} from './alerts/SystemAlerts';
import {BannerContainer} from './banners/BannerContainer';
import {HomeHeader} from './header/HomeHeader';
import {UpdateCard} from './updateCard/UpdateCard';
import {CriticalAccountActionWidget} from './widgets/accountActions/CriticalAccountActionWidget';
import {CriticalBusinessActionWidget} from './widgets/businessActions/CriticalBusinessActionWidget';
import {GraphContainer} from './widgets/graph/GraphContainer';
import {Kpis} from './widgets/kpis/Kpis';
import {OtcWidget} from './widgets/otc/OtcWidget';

interface WidgetPlace {
  Widget: ComponentType;
  /** Without it everyone has the widget. */
  isShown?: (flags: DCSConfig) => boolean;
}

export interface Places {
  top: readonly ComponentType[];
  aboveWidgets: readonly ComponentType[];
  /** By the keys of the server, which decides who sees which of them, and in which order. */
  widgets: Record<string, WidgetPlace | undefined>;
}

/** All that the dashboard is put together from. None of it takes props or knows of the others. */
export const places: Places = {
  top: [HomeHeader, SystemAlerts, UpdateCard],
  aboveWidgets: [BannerContainer],
  widgets: {
    critical_account_actions: {Widget: CriticalAccountActionWidget},
    critical_business_actions: {Widget: CriticalBusinessActionWidget},
    graph: {Widget: GraphContainer},
    kpis: {Widget: Kpis},
    otc_widget: {Widget: OtcWidget},
  },
};
