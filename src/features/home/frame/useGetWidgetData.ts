import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {useGQLQuery} from '@/runtime/graphql';

interface WidgetQuery<Data, Variables, Model> {
  query: TypedDocumentNode<Data, Variables>;
  params: Variables;
  /** What the widget shows of an answer; nothing for one that it cannot draw anything of. */
  parser: (answer: Data) => Model | null | undefined;
  /** Asks only once the widget comes into view. */
  lazy?: boolean;
}

/**
 * The data of one widget. It is asked for whenever the dashboard opens; what an earlier answer told
 * is at hand until the new one comes, and also when that fails.
 */
export function useGetWidgetData<Data, Variables extends OperationVariables, Model>({
  query,
  params,
  parser,
  lazy,
}: WidgetQuery<Data, Variables, Model>) {
  const [{data, loading, error}, {fetch}] = useGQLQuery<Data, Variables>(query, {
    variables: params,
    lazy,
    fetchPolicy: 'cache-and-network',
  });
  return [{widgetParsedData: data && parser(data), loading, error}, {retry: fetch}] as const;
}
