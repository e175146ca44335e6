import {
  apiPath,
  MakeRequest,
  type Optional,
  type RequestResult,
  serverWords,
  useAction,
} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';

export type StatusAction = 'PAUSE' | 'RESUME' | 'ABORT' | 'DELETE';

type ToggleReply = Optional<{toggle_entities: {success?: boolean}[]}>;

interface Toggled {
  id: string;
  /** The campaign of an ad group, the ad group of a listing. */
  parentId?: string;
  /** "COMMIT" starts a campaign, or what was changed in it. */
  action: StatusAction | 'COMMIT';
}

const names = {CAMPAIGN: 'Campaign', ADGROUP: 'Ad Group', LISTING: 'Listing'};

const refusalOf = (level: keyof typeof names, action: Toggled['action']) =>
  action === 'COMMIT'
    ? 'Something went wrong. Please try again later'
    : `Failed to update the Status of the ${names[level]}`;

/** Changes a status. The server says no with a good reply, for which the app has words of its own. */
export const toggle = (
  level: keyof typeof names,
  {id, parentId, action}: Toggled,
  isDone?: () => Promise<boolean>,
): Promise<RequestResult<unknown>> =>
  MakeRequest<ToggleReply | null>({
    method: 'post',
    path: apiPath`pla/${level}/toggle`,
    body: {toggle_entities: [{id, action, parent_id: parentId}]},
    // Where no record tells, as of a listing's status, it repeats itself: to do it twice does no harm.
    changes: isDone ? 'ads' : 'nothing if sent twice',
    refusal: reply =>
      !reply?.toggle_entities?.every(({success}) => success === true) && refusalOf(level, action),
    isDone,
  });

/**
 * Tells the seller what went wrong. `run` resolves with whether it was done, and with nothing while an
 * earlier one still runs.
 */
export function useStatusChange<Args extends unknown[]>(
  change: (...args: Args) => Promise<RequestResult<unknown>>,
) {
  const {busy, run} = useAction(change);
  return {
    busy,
    async run(...args: Args): Promise<boolean | undefined> {
      const result = await run(...args);
      const {error} = result ?? {};
      if (error) snackbar.show({text: serverWords(error, 'Something went wrong'), error});
      return result && !error;
    },
  };
}
