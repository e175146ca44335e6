export {HomepageScreen} from './HomepageScreen';
