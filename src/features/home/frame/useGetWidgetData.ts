import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {useState} from 'react';
import {graphQLClient, useGQLQuery} from '@/runtime/graphql';
import {useRenewal} from '@/runtime/renewal';

interface WidgetQuery<Data, Variables, Model> {
  query: TypedDocumentNode<Data, Variables>;
  params: Variables;
  /** What the widget shows of an answer. */
  parser: (answer: Data) => Model;
}

/** The data of a widget that first asks when the seller gets to it. Its frame sends `retry` then. */
export function useGetWidgetData<Data, Variables extends OperationVariables, Model>({
  query,
  params: variables,
  parser,
}: WidgetQuery<Data, Variables, Model>) {
  // What was seen once stands at once when the dashboard is made anew.
  const [waits] = useState(() => !graphQLClient.readQuery({query, variables}));
  const [{data, loading, error}, {fetch}] = useGQLQuery<Data, Variables>(query, {
    variables,
    lazy: waits,
  });
  const waitsToBeSeen = waits && !loading && !data && !error;
  useRenewal(() => (waits && !waitsToBeSeen ? fetch() : undefined));
  const widgetParsedData = data && parser(data);
  return [
    {widgetParsedData, error, loading: loading || waitsToBeSeen, waitsToBeSeen},
    {retry: fetch},
  ] as const;
}
