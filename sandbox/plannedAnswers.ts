import {type ApiRequest, type ApiResponse} from './api';
import {graphQLNames} from './graphql';
import {lines, type Fate, type Line} from './lines';

export interface PlannedAnswer extends Fate {
  /**
   * The end of a path, or a whole one with its method, as in "POST /support/issues"; or the name of a
   * GraphQL operation or of one of its root fields.
   */
  path: string;
  /** How many calls meet it; one when not given. */
  times?: number;
}

const broken: ApiResponse = {status: 0};

export function planAnswers() {
  let planned: PlannedAnswer[] = [];
  let line = lines.good();

  function take(request: ApiRequest): PlannedAnswer | undefined {
    const names = graphQLNames(request);
    const call = `${request.method} ${request.path}`;
    const index = planned.findIndex(({path}) => call.endsWith(path) || names.includes(path));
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
    /** How good the line is from now on, for every call that nothing else is planned for. */
    setLine(name: Line) {
      line = lines[name]();
    },
    clear() {
      planned = [];
      line = lines.good();
    },
    /** Lets a call meet what is planned for it, and what `carryOut` makes of it. */
    async answer(request: ApiRequest, carryOut: () => Promise<ApiResponse>): Promise<ApiResponse> {
      const {status, body, delay, after, lose} = take(request) ?? line(request);
      if (delay) await new Promise(resolve => setTimeout(resolve, delay));
      await after;
      if (lose === 'line') await new Promise(() => {});
      if (lose === 'call') return broken;
      if (status !== undefined || body !== undefined) {
        return {
          status: status ?? 200,
          body,
          type: typeof body === 'string' ? 'text/html' : undefined,
        };
      }
      const answer = await carryOut();
      if (lose === 'answer') return broken;
      return lose === 'half' ? halfOf(answer) : answer;
    },
  };
}

function halfOf({status, type, body}: ApiResponse): ApiResponse {
  const content = type ? (body as string | Uint8Array) : (JSON.stringify(body) ?? '');
  return {status, type: type ?? 'application/json', body: content.slice(0, content.length / 2)};
}
