import {NOFSRecoList, PriceRecoList} from '@/kits/recommendations';
import {registerPage} from '@/runtime/analytics';
import {MinOQList} from './MinOQList';

const pricePage = registerPage('Listings', 'L1_PRICE_RECOMMENDATION');
const stockPage = registerPage('Listings', 'L1_STOCK_RECOMMENDATION');

/** What stands beside the active listings, by the tab's key. */
export const recommendationTabs = {
  PRICE_RECOMMENDATION: () => <PriceRecoList tag="ALL" tracker={pricePage} />,
  STOCK_RECOMMENDATION: () => <NOFSRecoList tag="ALL" tracker={stockPage} />,
  MINOQ_RECOMMENDATION: MinOQList,
};
