export {insightFilters} from './insightFilters';
export {GET_INSIGHTS, INSIGHT_GROUPS} from './requests';
export {type InsightCount} from './requests.types';
export {textMatch} from './textMatch';
