import {NOFSRecoList} from '@/kits/recommendations';
import {MinOQList} from './MinOQList';
import {recoListPageTracker} from './targets';

const stockPage = recoListPageTracker('STOCK_RECOMMENDATION');

/** What stands beside the active listings, by the tab's key. */
export const recommendationTabs = {
  STOCK_RECOMMENDATION: () => <NOFSRecoList tag="ALL" tracker={stockPage} />,
  MINOQ_RECOMMENDATION: MinOQList,
};
