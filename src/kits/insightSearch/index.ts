export {insightFilters} from './insightFilters';
export {GET_INSIGHTS, INSIGHT_GROUPS, VALUE_TAG} from './requests';
export {type InsightGroups, type ValueTag} from './requests.types';
export {textMatch} from './textMatch';
