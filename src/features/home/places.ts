import {type ComponentType} from 'react';
import {type DCSConfig} from '@/runtime/stores';
import {SystemAlerts} from './alerts/SystemAlerts';
import {BannerContainer} from './banners/BannerContainer';
import {HomeHeader} from './header/HomeHeader';
import {SellerStories} from './stories/SellerStories';
import {UpdateCard} from './updateCard/UpdateCard';
import {CriticalAccountActionWidget} from './widgets/accountActions/CriticalAccountActionWidget';
import {BrivoInsightsWidget} from './widgets/brivoInsights/BrivoInsightsWidget';
import {CriticalBusinessActionWidget} from './widgets/businessActions/CriticalBusinessActionWidget';
import {NewFeatureLaunchWidget} from './widgets/featureLaunch/NewFeatureLaunchWidget';
import {NewGamificationWidget} from './widgets/gamification/NewGamificationWidget';
import {GraphContainer} from './widgets/graph/GraphContainer';
import {Kpis} from './widgets/kpis/Kpis';
import {TopLearningVideoWidget} from './widgets/learningVideos/TopLearningVideoWidget';
import {OrvantaOffers} from './widgets/offers/OrvantaOffers';
import {OtcWidget} from './widgets/otc/OtcWidget';
import {PriceRecoWidget} from './widgets/priceReco/PriceRecoWidget';
import {SelectionInsightsWidget} from './widgets/selectionInsights/SelectionInsightsWidget';

interface KnownWidget {
  Widget: ComponentType;
  /** Without it everyone has the widget. */
  isShown?: (flags: DCSConfig) => boolean;
}

interface Places {
  top: readonly ComponentType[];
  aboveWidgets: readonly ComponentType[];
  /** By the keys of the server, which decides who sees which of them, and in which order. */
  widgets: Record<string, KnownWidget | undefined>;
  /** At the end of the title's line, where it covers no row. */
  besideTitle: readonly ComponentType[];
}

/** All that the dashboard is put together from. None of it takes props or knows of the others. */
export const places: Places = {
  top: [HomeHeader, SystemAlerts, UpdateCard],
  aboveWidgets: [BannerContainer],
  widgets: {
    critical_account_actions: {Widget: CriticalAccountActionWidget},
    critical_business_actions: {Widget: CriticalBusinessActionWidget},
    feature_launch: {Widget: NewFeatureLaunchWidget},
    gamification: {
      Widget: NewGamificationWidget,
      isShown: ({enableGamificationFlow}) => enableGamificationFlow === true,
    },
    graph: {Widget: GraphContainer},
    kpis: {Widget: Kpis},
    learning_videos: {Widget: TopLearningVideoWidget},
    otc_widget: {Widget: OtcWidget},
    ov_brivo_insights: {Widget: BrivoInsightsWidget},
    price_recommendation: {
      Widget: PriceRecoWidget,
      isShown: ({enableReverseAPIChanges}) => enableReverseAPIChanges !== true,
    },
    promotions: {Widget: OrvantaOffers},
    selection_insights: {Widget: SelectionInsightsWidget},
  },
  besideTitle: [SellerStories],
};
