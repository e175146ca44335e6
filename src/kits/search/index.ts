export {catalogueSearchTargets} from './catalogueSearchTargets';
export {BarcodeScanIcon, IconSlot} from './icons';
export {SearchHistory} from './SearchHistory';
export {SearchNavbar} from './SearchNavbar';
export {SearchPage} from './SearchPage';
export {useSearch} from './useSearch';
export {useSearchHistory} from './useSearchHistory';
export {useSearchWithHistory} from './useSearchWithHistory';
