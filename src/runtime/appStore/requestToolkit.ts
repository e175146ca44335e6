import {createAction, type Reducer, type ThunkAction, type UnknownAction} from '@reduxjs/toolkit';
import {type CallResult, type RequestError, type RequestResult} from '@/runtime/net';
import {getSessionNumber} from '@/runtime/storage';
import {latestCall} from '@/runtime/util';

/** One request as the application store keeps it. */
export interface RequestReducerState<Data> {
  loading: boolean;
  data: Data | null;
  error: RequestError | null;
}

/** The steps of a request: what its slice, other slices and watchers go by. */
export function GetRequestStates<Data>(prefix: string) {
  const calls = latestCall();
  return {
    LOADING: createAction(`${prefix}_LOADING`),
    SUCCESS: createAction<Data>(`${prefix}_SUCCESS`),
    FAILURE: createAction<RequestError>(`${prefix}_FAILURE`),
    /** Also drops the answer that is on its way. */
    RESET: createAction(`${prefix}_RESET`, () => {
      calls.cancel();
      return {payload: undefined};
    }),
    calls,
  };
}

export type RequestStates<Data> = ReturnType<typeof GetRequestStates<Data>>;

/** The slice of one request. A new call clears what the one before brought. */
export function HandleRequestReducer<Data>(
  {LOADING, SUCCESS, FAILURE, RESET}: RequestStates<Data>,
  initialState: Partial<RequestReducerState<Data>> = {},
): Reducer<RequestReducerState<Data>> {
  const initial = {loading: false, data: null, error: null, ...initialState};
  return (state = initial, action) => {
    if (LOADING.match(action)) return {...initial, loading: true};
    if (SUCCESS.match(action)) return {...initial, loading: false, data: action.payload};
    if (FAILURE.match(action)) return {...initial, loading: false, error: action.payload};
    return RESET.match(action) ? initial : state;
  };
}

type RequestAction<Data> = ThunkAction<Promise<CallResult<Data>>, unknown, unknown, UnknownAction>;

/**
 * Turns a request function into an action of the application store:
 *
 *     const getTicket = MakeRequestAction(fetchTicket, GET_TICKET);
 *     const {error} = await appStore.dispatch(getTicket(id));
 *
 * Of several calls only the newest reaches the store.
 */
export const MakeRequestAction =
  <Args extends unknown[], Data>(
    request: (...args: Args) => Promise<RequestResult<Data>>,
    {LOADING, SUCCESS, FAILURE, calls}: RequestStates<Data>,
  ) =>
  (...args: Args): RequestAction<Data> =>
  async dispatch => {
    const call = calls.begin();
    const session = getSessionNumber();
    dispatch(LOADING());
    const result = await request(...args);
    if (!calls.isCurrent(call) || getSessionNumber() !== session) return {error: 'CANCELLED'};
    dispatch(result.error ? FAILURE(result.error) : SUCCESS(result.data));
    return result;
  };
