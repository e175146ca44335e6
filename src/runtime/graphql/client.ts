import {ApolloClient, ApolloLink, InMemoryCache, type TypePolicies} from '@apollo/client';
import {print} from '@apollo/client/utilities';
import {type FormattedExecutionResult} from 'graphql';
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
  if (!result?.data && !result?.errors) throw new Error(error?.message ?? 'failed');
  return result;
}

/**
 * Keeps each record once, by its type and `id`, so that an answer to a mutation reaches every screen
 * that shows the record. Rows whose `id` counts only within their list ask for it under another
 * name (`rowId: id`), or rows of other lists would take their place.
 */
export const cache = new InMemoryCache();

/** Adds to what the cache knows of lists that come in pages. Features call it as they load. */
export const addTypePolicies = (policies: TypePolicies): void =>
  cache.policies.addTypePolicies(policies);

export const graphQLClient = new ApolloClient({
  cache,
  link: new ApolloLink(operation => from(post(operation))),
  devtools: {enabled: false},
});

// Not `resetStore`, which would ask anew for everything on screen, without a session.
onUserReset(() => void graphQLClient.clearStore().catch(() => {}));
