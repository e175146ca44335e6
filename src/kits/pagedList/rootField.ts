import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {type FieldNode, Kind} from 'graphql';
import {addTypePolicies, cache} from '@/runtime/graphql';

export type AnyDocument = TypedDocumentNode<unknown, OperationVariables>;

/** How the cache keeps the root field that replies call `alias`: as one list, whatever page was asked. */
export function keepAsOneList(document: AnyDocument, alias: string, pageVariables: string[]) {
  const {name, arguments: args = []} = document.definitions
    .flatMap(definition =>
      definition.kind === Kind.OPERATION_DEFINITION ? definition.selectionSet.selections : [],
    )
    .find(
      (field): field is FieldNode =>
        field.kind === Kind.FIELD && (field.alias ?? field.name).value === alias,
    )!;
  const variableOf = new Map(
    args.flatMap(({name, value}) =>
      value.kind === Kind.VARIABLE ? [[name.value, value.name.value]] : [],
    ),
  );
  const isOfList = (arg: string) => !pageVariables.includes(variableOf.get(arg) ?? '');
  addTypePolicies({
    Query: {
      fields: {
        [name.value]: {keyArgs: given => Object.keys(given ?? {}).filter(isOfList), merge: true},
      },
    },
  });
  return {
    forget(variables: OperationVariables) {
      const given = [...variableOf].map(([arg, variable]) => [arg, variables[variable]]);
      cache.evict({id: 'ROOT_QUERY', fieldName: name.value, args: Object.fromEntries(given)});
    },
  };
}
