import {type RootRouteRow, rootRows} from '@/routes';
import {__DEV__} from '@/runtime/config';

interface Situation {
  isLoggedIn: boolean;
  isSmartOrdersSeller: boolean;
  isUpdateMandatory: boolean;
}

const holds: Record<NonNullable<RootRouteRow['when']>, (situation: Situation) => boolean> = {
  loggedOut: ({isLoggedIn}) => !isLoggedIn,
  smartOrders: ({isSmartOrdersSeller}) => isSmartOrdersSeller,
  mandatoryUpdate: ({isUpdateMandatory}) => isUpdateMandatory,
  development: () => __DEV__,
};

/** An update that must be taken leaves nothing else to open. */
const isOpenTo = ({when}: RootRouteRow, situation: Situation) =>
  (!situation.isUpdateMandatory || when === 'mandatoryUpdate') && (!when || holds[when](situation));

/** With bottom tabs the features are registered whoever is logged in. */
export const tabRoutes = (situation: Situation): RootRouteRow[] =>
  rootRows.filter(row => isOpenTo(row, situation));

/** With the drawer they come with the seller, and a hyperlocal seller has a few of them. */
export const drawerRoutes = (situation: Situation & {isHyperlocalSeller: boolean}) =>
  rootRows.filter(row => {
    if (!row.drawer || !isOpenTo(row, situation)) return false;
    const isForEveryone = row.when && row.when !== 'smartOrders';
    if (isForEveryone) return true;
    return situation.isLoggedIn && (!situation.isHyperlocalSeller || row.hyperlocal === true);
  });
