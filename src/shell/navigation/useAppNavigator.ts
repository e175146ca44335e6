import {useNavigation} from '@react-navigation/native';
import {firstScreenOf, type GoToActions, type RootRouteRow, rootRows} from '@/routes';
import {openScreen} from '@/runtime/links';
import {withSlips} from './functionsInParams';

/** Functions stay here: routes carry plain data. */
const handedOver = (params: {screen?: string; params?: object} | undefined) =>
  params?.params ? {...params, params: withSlips(params.params)} : params;

const open =
  ({name, area, opensAnew, opensFirst}: RootRouteRow) =>
  (params: object | undefined = opensFirst && area && {screen: firstScreenOf(area)}) =>
    openScreen({name, params: handedOver(params), pop: !opensAnew});

const actions = Object.fromEntries(
  rootRows.flatMap(row => (row.goTo ?? []).map(action => [action, open(row)])),
) as GoToActions;

/** The way from anywhere to every root route. A route that is open already is returned to. */
export function useAppNavigator() {
  const navigation = useNavigation();
  return [{navigation}, actions] as const;
}
