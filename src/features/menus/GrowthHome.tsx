import {growthCards} from './growthCards';
import {Menu} from './Menu';
import {GET_GROWTH_LIST_FROM_CONFIG} from './requests';

/** What helps the seller to sell more. */
export default function GrowthHome() {
  return (
    <Menu
      title="Growth"
      name="growthApp"
      query={GET_GROWTH_LIST_FROM_CONFIG}
      builtIn={growthCards}
    />
  );
}
