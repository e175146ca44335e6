import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {useState} from 'react';
import {graphQLClient, useGQLQuery} from '@/runtime/graphql';
import {useRenewal} from '@/runtime/renewal';

interface WidgetQuery<Data, Variables, Model> {
  query: TypedDocumentNode<Data, Variables>;
  params: Variables;
  /** What the widget shows of an answer; nothing for one that it cannot draw anything of. */
  parser: (answer: Data) => Model | null | undefined;
  /** The first time, asks only once the widget comes into view. */
  lazy?: boolean;
}

/**
 * The data of one widget. What an earlier answer told is shown until the new one comes, and also when
 * that fails.
 */
export function useGetWidgetData<Data, Variables extends OperationVariables, Model>({
  query,
  params,
  parser,
  lazy = false,
}: WidgetQuery<Data, Variables, Model>) {
  // What was seen once stands at once when the dashboard is made anew.
  const [waits] = useState(() => lazy && !graphQLClient.readQuery({query, variables: params}));
  const [{data, loading, error}, {fetch}] = useGQLQuery<Data, Variables>(query, {
    variables: params,
    lazy: waits,
  });
  const isAsked = !waits || loading || Boolean(data ?? error);
  useRenewal(() => (waits && isAsked ? fetch() : undefined));
  const widgetParsedData = data ? parser(data) : undefined;
  return [{widgetParsedData, loading, isAsked, error: Boolean(error)}, {retry: fetch}] as const;
}
