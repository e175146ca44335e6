import {type ApiRequest} from './api';
import {type Area, type Call, type SellerCall} from './area';
import {requireToken, shopOfSession} from './sessions';

interface Route {
  method: string;
  path: RegExp;
  answer(call: Call): unknown;
}

/** Makes the areas' tables, written as `POST /orders/:id/cancel`, into routes. */
export function routesOf(areas: Area[]): Route[] {
  return areas.flatMap(({openRoutes = {}, routes = {}}) => [
    ...Object.entries(openRoutes).map(([pattern, answer]) => route(pattern, withToken(answer))),
    ...Object.entries(routes).map(([pattern, answer]) => route(pattern, withShop(answer))),
  ]);
}

function route(pattern: string, answer: Route['answer']): Route {
  const [method, path] = pattern.split(' ');
  return {method, path: new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`), answer};
}

const withToken = (answer: Route['answer']) => (call: Call) => {
  if (call.path !== '/register') requireToken(call);
  return answer(call);
};

const withShop = (answer: (call: SellerCall) => unknown) =>
  withToken(call => answer({...call, shop: shopOfSession(call)}));

export function findRoute(routes: Route[], {method, path}: ApiRequest) {
  for (const route of routes) {
    const match = route.method === method && route.path.exec(path);
    if (!match) continue;
    const params = Object.entries(match.groups ?? {}).map(([name, text]) => [
      name,
      decodeURIComponent(text),
    ]);
    return {answer: route.answer, params: Object.fromEntries(params) as Record<string, string>};
  }
  return undefined;
}
