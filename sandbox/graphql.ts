import {buildSchema, graphql, Kind, parse, type GraphQLSchema} from 'graphql';
import {type ApiRequest} from './api';
import {type Area, type SellerCall} from './area';

const path = '/napi/graphql';

interface Operation {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

/** One schema out of the parts of all areas. It refuses a type or field that two of them define. */
export const schemaOf = (areas: Area[]): GraphQLSchema =>
  buildSchema(
    [
      'scalar JSON scalar StringMap type Query type Mutation',
      ...areas.map(({schema = ''}) => schema),
    ].join('\n'),
  );

/** Answers by the real schema, so that a wrong query fails as it would in earnest. */
export function graphQLArea(areas: Area[]): Area {
  const schema = schemaOf(areas);
  const rootValue = Object.assign({}, ...areas.map(({rootFields}) => rootFields)) as object;
  return {
    sellerRoutes: {
      async [`POST ${path}`](call: SellerCall<Operation>) {
        const result = await graphql({
          schema,
          rootValue,
          contextValue: call,
          source: call.body.query,
          variableValues: call.body.variables,
          operationName: call.body.operationName,
        });
        // Without data, nobody was asked: the query itself is wrong.
        if (!('data' in result)) console.error(result.errors?.join('\n'));
        return result;
      },
    },
  };
}

/** The names by which a GraphQL call can be told: of its operation and of its root fields. */
export function graphQLNames(request: ApiRequest): string[] {
  if (request.path !== path) return [];
  const {query} = JSON.parse(request.text) as Operation;
  return parse(query).definitions.flatMap(definition => {
    if (definition.kind !== Kind.OPERATION_DEFINITION) return [];
    const fields = definition.selectionSet.selections.flatMap(selection =>
      selection.kind === Kind.FIELD ? selection.name.value : [],
    );
    return [definition.name?.value ?? '', ...fields];
  });
}
