import {type ApiRequest} from './api';
import {type Area, type Call, type SellerCall} from './area';
import {requireToken, requireShop} from './sessions';

interface Route {
  method: string;
  path: RegExp;
  answer(call: Call): unknown;
}

/** Of two areas that answer one call, the later would never be heard. */
export function refuseDoubles(areas: Area[]): void {
  const answered = new Set<string>();
  const tables = areas.flatMap(({publicRoutes, appRoutes, sellerRoutes, rootFields}) => [
    publicRoutes,
    appRoutes,
    sellerRoutes,
    rootFields,
  ]);
  for (const name of tables.flatMap(table => Object.keys(table ?? {}))) {
    const call = name.replace(/:\w+/g, ':');
    if (answered.has(call)) {
      throw new Error(
        `"${name}" is answered twice in sandbox/areas. Give one of them another name.`,
      );
    }
    answered.add(call);
  }
}

export const routesOf = (areas: Area[]): Route[] =>
  areas.flatMap(({publicRoutes, appRoutes, sellerRoutes}) => [
    ...compile(publicRoutes, answer => answer),
    ...compile(appRoutes, forApp),
    ...compile(sellerRoutes, forSeller),
  ]);

const forApp = (answer: Route['answer']) => (call: Call) => {
  requireToken(call);
  return answer(call);
};

const forSeller = (answer: (call: SellerCall) => unknown) =>
  forApp(call => answer({...call, shop: requireShop(call)}));

function compile<Answer>(
  table: Record<string, Answer> = {},
  guard: (answer: Answer) => Route['answer'],
) {
  return Object.entries(table).map(([pattern, answer]): Route => {
    const [method, path] = pattern.split(' ');
    const expression = path.replace(/:(\w+)/g, '(?<$1>[^/]+)').replace('*', '(?<rest>.*)');
    return {method, path: new RegExp(`^${expression}$`), answer: guard(answer)};
  });
}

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
