import {
  ApolloClient,
  ApolloLink,
  defaultDataIdFromObject,
  DocumentTransform,
  InMemoryCache,
  type TypePolicies,
} from '@apollo/client';
import {print} from '@apollo/client/utilities';
import {Kind, visit, type DocumentNode, type FormattedExecutionResult} from 'graphql';
import {from} from 'rxjs';
import {__DEV__} from '@/runtime/config';
import {MakeRequest, masked} from '@/runtime/net';
import {onUserReset} from '@/runtime/storage';
import {debugSettings} from '@/runtime/stores';

/** Posts an operation as a call of the mobile API, which gives it session, renewal and retries. */
async function post(operation: ApolloLink.Operation): Promise<FormattedExecutionResult> {
  const {query, variables, operationName, operationType} = operation;
  const {data, error} = await MakeRequest({
    method: 'post',
    path: '/napi?uriPath=graphql',
    body: {operationName, variables, query: print(query)},
    headers: {operation: operationType, 'x-internal-env-type': 'APP'},
    // A mutation that got no answer may have worked all the same.
    retry: operationType !== 'mutation',
  });
  if (__DEV__ && debugSettings.graphqlLogger) {
    // eslint-disable-next-line no-console
    console.log(`GraphQL ${operationType} =>`, operationName, masked(error ?? data));
  }
  const result = (error?.errors ? error : data) as Partial<FormattedExecutionResult> | undefined;
  if (!result?.data && !result?.errors) throw new Error(error?.message);
  return result;
}

/**
 * Keeps a record once, by type and `id`: a mutation's answer reaches every screen that shows it.
 * Rows that call their id `rowId` stay with their list.
 */
export const cache = new InMemoryCache({
  dataIdFromObject: (record, context) =>
    'rowId' in record ? undefined : defaultDataIdFromObject(record, context),
});

/** Adds to what the cache knows of lists that come in pages. Features call it as they load. */
export const addTypePolicies = (policies: TypePolicies): void =>
  cache.policies.addTypePolicies(policies);

/**
 * Writes named fragments out where they are used. They are our way to say a thing once; the names of
 * the types that they are of are not the server's.
 */
function withoutFragments(document: DocumentNode): DocumentNode {
  const selections = new Map(
    document.definitions.flatMap(definition =>
      definition.kind === Kind.FRAGMENT_DEFINITION
        ? [[definition.name.value, definition.selectionSet]]
        : [],
    ),
  );
  return visit(document, {
    FragmentSpread: ({name}) => ({
      kind: Kind.INLINE_FRAGMENT,
      selectionSet: selections.get(name.value),
    }),
    FragmentDefinition: () => null,
  });
}

export const graphQLClient = new ApolloClient({
  cache,
  documentTransform: new DocumentTransform(withoutFragments),
  link: new ApolloLink(operation => from(post(operation))),
  devtools: {enabled: false},
});

// Not `resetStore`, which would ask anew for everything on screen, without a session.
onUserReset(() => void graphQLClient.clearStore().catch(() => {}));
