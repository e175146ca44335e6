import {setTimeout as wait} from 'node:timers/promises';
import {type ApiRequest, type ApiResponse} from './api';
import {graphQLNames} from './graphql';

/** What the next calls shall meet. Without `status` and `body` they are answered as ever. */
export interface PlannedAnswer {
  /** The end of a path, or the name of a GraphQL operation or of one of its root fields. */
  path: string;
  /** 0 breaks the connection. */
  status?: number;
  body?: unknown;
  /** How many calls meet it; one when not given. */
  times?: number;
  /** In milliseconds. */
  delay?: number;
  /** Comes no sooner than this. */
  after?: Promise<unknown>;
}

export function planAnswers() {
  let planned: PlannedAnswer[] = [];

  function take(request: ApiRequest): PlannedAnswer | undefined {
    const names = graphQLNames(request);
    const index = planned.findIndex(
      ({path}) => request.path.endsWith(path) || names.includes(path),
    );
    if (index < 0) return undefined;
    const answer = planned[index];
    const timesLeft = (answer.times ?? 1) - 1;
    planned.splice(index, 1, ...(timesLeft > 0 ? [{...answer, times: timesLeft}] : []));
    return answer;
  }

  return {
    next(answer: PlannedAnswer) {
      planned.push(answer);
    },
    clear() {
      planned = [];
    },
    async answer(request: ApiRequest): Promise<ApiResponse | undefined> {
      const answer = take(request);
      if (answer?.delay) await wait(answer.delay);
      await answer?.after;
      if (answer?.status === undefined && answer?.body === undefined) return undefined;
      return {status: answer.status ?? 200, body: answer.body};
    },
  };
}
