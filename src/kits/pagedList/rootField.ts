import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {canonicalStringify} from '@apollo/client/utilities';
import {type FieldNode, Kind} from 'graphql';
import {addTypePolicies} from '@/runtime/graphql';

export type AnyDocument = TypedDocumentNode<unknown, OperationVariables>;

/** Has the cache keep the root field that replies call `alias` as one list, whatever page was asked. */
export function keepAsOneList(document: AnyDocument, alias: string, pageVariables: string[]): void {
  const {name, arguments: args = []} = document.definitions
    .flatMap(definition =>
      definition.kind === Kind.OPERATION_DEFINITION ? definition.selectionSet.selections : [],
    )
    .find(
      (field): field is FieldNode =>
        field.kind === Kind.FIELD && (field.alias ?? field.name).value === alias,
    )!;
  const pageArgs = args.flatMap(({name, value}) =>
    value.kind === Kind.VARIABLE && pageVariables.includes(value.name.value) ? name.value : [],
  );
  // Without pages the name is the usual one: other screens may hold the field before this list opens.
  const keyArgs = (given: object | null) => {
    const own = Object.entries(given ?? {}).filter(([arg]) => !pageArgs.includes(arg));
    const text = canonicalStringify(Object.fromEntries(own));
    return text === '{}' ? name.value : `${name.value}(${text})`;
  };
  addTypePolicies({Query: {fields: {[name.value]: {keyArgs, merge: true}}}});
}
