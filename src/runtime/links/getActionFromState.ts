import {getActionFromState as standardAction} from '@react-navigation/native';

type Params = {screen?: string; params?: object; pop?: boolean};

/** Inside an area, too: a screen that is open already is returned to. */
const returning = (params: Params): Params =>
  params.screen
    ? {...params, params: params.params && returning(params.params), pop: true}
    : params;

/**
 * The standard way returns only to areas of several screens: each tapped notification would stack
 * another Home or Profile, all of them mounted and calling.
 */
export const getActionFromState: typeof standardAction = (state, options) => {
  const action = standardAction(state, options);
  if (action?.type !== 'NAVIGATE') return action;
  const payload = action.payload as {name: string; params?: Params};
  return {
    type: 'NAVIGATE',
    payload: {...payload, params: payload.params && returning(payload.params), pop: true},
  } as typeof action;
};
