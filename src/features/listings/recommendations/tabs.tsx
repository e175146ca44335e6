import {NOFSRecoList, PriceRecoList} from '@/kits/recommendations';
import {MinOQList} from './MinOQList';
import {recoListPageTracker} from './targets';

const pricePage = recoListPageTracker('PRICE_RECOMMENDATION');
const stockPage = recoListPageTracker('STOCK_RECOMMENDATION');

/** What stands beside the active listings, by the tab's key. */
export const recommendationTabs = {
  PRICE_RECOMMENDATION: () => <PriceRecoList tag="ALL" tracker={pricePage} />,
  STOCK_RECOMMENDATION: () => <NOFSRecoList tag="ALL" tracker={stockPage} />,
  MINOQ_RECOMMENDATION: MinOQList,
};
