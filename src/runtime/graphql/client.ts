import {
  ApolloClient,
  ApolloLink,
  defaultDataIdFromObject,
  InMemoryCache,
  type TypePolicies,
} from '@apollo/client';
import {print} from '@apollo/client/utilities';
import {type FormattedExecutionResult} from 'graphql';
import {from} from 'rxjs';
import {__DEV__} from '@/runtime/config';
import {type Change, masked, sendCall} from '@/runtime/net';
import {onUserReset} from '@/runtime/storage';
import {debugSettings} from '@/runtime/stores';

/** Posts an operation as a call of the mobile API, which gives it session, renewal and retries. */
async function post(operation: ApolloLink.Operation): Promise<FormattedExecutionResult> {
  const {query, variables, operationName, operationType} = operation;
  const {changes = operationType === 'mutation' ? 'nobody sees' : 'nothing'} =
    operation.getContext() as Partial<Change>;
  const {data, error} = await sendCall({
    method: 'post',
    path: '/napi?uriPath=graphql',
    body: {operationName, variables, query: print(query)},
    headers: {operation: operationType, 'x-internal-env-type': 'APP'},
    // Which records a mutation changes, `mutate` knows.
    changes,
  });
  if (__DEV__ && debugSettings.graphqlLogger) {
    // eslint-disable-next-line no-console
    console.log(`GraphQL ${operationType} =>`, operationName, masked(error ?? data));
  }
  const result = (error ?? data) as Partial<FormattedExecutionResult> | undefined;
  if (error || (!result?.data && !result?.errors)) {
    // Without either it is no clear answer: a change may have been made.
    throw Object.assign(new Error(result?.errors?.[0]?.message), error ?? {isLost: true});
  }
  return result;
}

/**
 * Keeps a record once, by type and `id`: a mutation's answer reaches every screen that shows it.
 * Rows that call their id `rowId` stay with their list, and so do recommendations, which have an
 * `entity_id`: each list reads other fields of them.
 */
export const cache = new InMemoryCache({
  dataIdFromObject: (record, context) =>
    'rowId' in record || 'entity_id' in record
      ? undefined
      : defaultDataIdFromObject(record, context),
});

/** Adds to what the cache knows of a feature's records. Features call it as they load. */
export function addTypePolicies(policies: TypePolicies): void {
  cache.policies.addTypePolicies(policies);
  // It remembers what it found missing under the names by which the old policies kept it.
  cache.gc({resetResultCache: true});
}

export const graphQLClient = new ApolloClient({
  cache,
  link: new ApolloLink(operation => from(post(operation))),
  devtools: {enabled: false},
});

// Not `resetStore`, which would ask anew for everything on screen, without a session.
onUserReset(() => void graphQLClient.clearStore().catch(() => {}));
