export {GET_INSIGHTS, insightFilters} from './insightBuckets';
