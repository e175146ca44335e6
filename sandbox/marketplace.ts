import {Refusal, type ApiRequest, type ApiResponse} from './api';
import {File} from './area';
import {areas} from './areas';
import {graphQLArea} from './graphql';
import {openMarket} from './market';
import {planAnswers, type PlannedAnswer} from './plannedAnswers';
import {findRoute, refuseDoubles, routesOf} from './routes';

export interface Marketplace {
  handle(request: ApiRequest): Promise<ApiResponse>;
  /** Decides what the next calls to a path or a GraphQL operation meet. */
  next(answer: PlannedAnswer): void;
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
    if (request.path === '/sandbox/reset') return respond(reset());
    const plannedAnswer = await planned.answer(request);
    if (plannedAnswer) return plannedAnswer;
    const route = findRoute(routes, request);
    if (!route) {
      throw new Refusal(404, {message: `Nothing answers ${request.method} ${request.path}`});
    }
    return respond(await route.answer({...request, market, body, params: route.params}));
  }

  return {
    next: planned.next,
    reset,
    handle: request =>
      answer(request).catch(error => {
        if (error instanceof Refusal) return {status: error.status, body: error.body};
        console.error(error);
        return {status: 500, body: {message: String(error)}};
      }),
  };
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
