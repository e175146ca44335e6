import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {useState} from 'react';
import {graphQLClient, useGQLQuery} from '@/runtime/graphql';
import {useRenewal} from '@/runtime/renewal';

/** The query of a widget that first asks when the seller gets to it. */
export function useQueryWhenSeen<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) {
  // What was seen once stands at once when the dashboard is made anew.
  const [waits] = useState(() => !graphQLClient.readQuery({query, variables}));
  const [{data, loading, error}, {fetch}] = useGQLQuery<Data, Variables>(query, {
    variables,
    lazy: waits,
  });
  const waitsToBeSeen = waits && !loading && !data && !error;
  useRenewal(() => (waits && !waitsToBeSeen ? fetch() : undefined));
  return [{data, error, loading: loading || waitsToBeSeen, waitsToBeSeen}, {fetch}] as const;
}
