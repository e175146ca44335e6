import {Refusal, type ApiRequest, type ApiResponse} from './api';
import {File, type Call} from './area';
import {areas} from './areas';
import {graphQLArea} from './graphql';
import {type Line} from './lines';
import {openMarket} from './market';
import {planAnswers, type PlannedAnswer} from './plannedAnswers';
import {findRoute, refuseDoubles, routesOf} from './routes';

export interface Marketplace {
  handle(request: ApiRequest): Promise<ApiResponse>;
  /** Decides what the next calls to a path or a GraphQL operation meet. */
  next(answer: PlannedAnswer): void;
  /** Makes the network good, as it is in a `village`, or `none` until it is set again. */
  setLine(name: Line): void;
  /** Opens every shop anew, as on its first day. */
  reset(): void;
}

refuseDoubles(areas);
const routes = routesOf([...areas, graphQLArea(areas)]);

export function createMarketplace(): Marketplace {
  let market = openMarket();
  const planned = planAnswers();

  function reset() {
    market = openMarket();
    planned.clear();
  }

  async function answer(request: ApiRequest): Promise<ApiResponse> {
    const body = readBody(request);
    if (request.path === '/sandbox/next') return respond(planned.next(body as PlannedAnswer));
    if (request.path === '/sandbox/line')
      return respond(planned.setLine((body as {line: Line}).line));
    if (request.path === '/sandbox/reset') return respond(reset());
    return planned.answer(request, () => carryOut({...request, market, body}).catch(refuse));
  }

  return {
    next: planned.next,
    setLine: planned.setLine,
    reset,
    handle: request => answer(request).catch(refuse),
  };
}

async function carryOut(call: Omit<Call, 'params'>): Promise<ApiResponse> {
  const route = findRoute(routes, call);
  if (!route) {
    const message = `Nothing answers ${call.method} ${call.path}`;
    console.error(message);
    throw new Refusal(404, {message});
  }
  return respond(await route.answer({...call, params: route.params}));
}

function refuse(error: unknown): ApiResponse {
  if (error instanceof Refusal) return {status: error.status, body: error.body};
  console.error(error);
  return {status: 500, body: {message: String(error)}};
}

function readBody({headers, text}: ApiRequest) {
  const type = headers['content-type'] ?? '';
  if (type.includes('form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  return type.includes('json') && text ? JSON.parse(text) : {};
}

function respond(reply: unknown): ApiResponse {
  if (reply === undefined) return {status: 204};
  if (reply instanceof File) return {status: 200, type: reply.type, body: reply.content};
  return {status: 200, body: reply};
}
