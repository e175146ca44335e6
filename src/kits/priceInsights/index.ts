export {insightFilters} from './insightFilters';
export {GET_INSIGHTS} from './requests';
