import {apiPath, MakeRequest, type Optional, type RequestResult, useAction} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';

type Level = 'CAMPAIGN' | 'ADGROUP' | 'LISTING';

/** "COMMIT" starts a campaign, or what was changed in it. */
export type CampaignAction = 'PAUSE' | 'RESUME' | 'ABORT' | 'DELETE' | 'COMMIT';

interface Target {
  id: string;
  /** The campaign of an ad group, the ad group of a listing. */
  parentId?: string;
}

type ToggleReply = Optional<{toggle_entities: {success?: boolean}[]}>;

const toggle = (level: Level, {id, parentId}: Target, action: CampaignAction) =>
  MakeRequest<ToggleReply | null>({
    method: 'post',
    changes: 'ads',
    path: apiPath`pla/${level}/toggle`,
    body: {toggle_entities: [{id, action, parent_id: parentId}]},
  });

const names: Record<Level, string> = {
  CAMPAIGN: 'Campaign',
  ADGROUP: 'Ad Group',
  LISTING: 'Listing',
};

/** What the seller has to hear of an answer; nothing when all of it went through. */
function problemOf({data, error}: RequestResult<ToggleReply | null>, refusal: string) {
  if (error) return error.message || 'Something went wrong';
  return data?.toggle_entities?.every(({success}) => success === true) ? undefined : refusal;
}

interface StatusChangeOptions {
  refusal?: string;
  /** Asked when the answer is a bad one, or got lost: whether it was done all the same. */
  isDone?: (target: Target) => Promise<boolean>;
}

/**
 * Changes the status of a campaign, an ad group or a listing. `run` resolves with true only when the
 * server has confirmed it; what went wrong the seller is told.
 */
export function useStatusChange(
  level: Level,
  {
    refusal = `Failed to update the Status of the ${names[level]}`,
    isDone,
  }: StatusChangeOptions = {},
) {
  const {busy, run} = useAction(toggle);
  return {
    busy,
    async run(target: Target, action: CampaignAction): Promise<boolean> {
      const result = await run(level, target, action);
      if (!result) return false;
      const problem = problemOf(result, refusal);
      if (!problem || (await isDone?.(target))) return true;
      snackbar.show({text: problem, variant: 'negative'});
      return false;
    },
  };
}
