import {useState} from 'react';
import {
  type ApolloCache,
  type ErrorLike,
  type MutationUpdaterFunction,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import {useMutation} from '@apollo/client/react';
import {graphQLClient} from './client';
import {resultOf, type GQLResult} from './result';

export interface GQLMutationState<Data> {
  loading: boolean;
  data: Data | null;
  error: ErrorLike | null;
}

interface Options<Data, Variables extends OperationVariables> {
  /** Brings what the cache keeps in line with what the server has changed. */
  update?: MutationUpdaterFunction<Data, Variables, ApolloCache>;
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
}

type Submit<Data, Variables> = (
  ...options: object extends Variables ? [{variables?: Variables}?] : [{variables: Variables}]
) => Promise<GQLResult<Data>>;

/**
 * A mutation as a screen uses it:
 *
 *     const [claim, {submit}] = useGQLMutation(CREATE_CLAIM);
 *     const {data, error} = await submit({variables: {orderId}});
 */
export function useGQLMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: Options<NoInfer<Data>, NoInfer<Variables>>,
): [
  GQLMutationState<Data>,
  {submit: Submit<Data, Variables>; update: Submit<Data, Variables>; reset: () => void},
] {
  const [execute, {loading, data = null, error = null, reset}] = useMutation<Data>(mutation, {
    ...(options as Options<Data, OperationVariables>),
    client: graphQLClient,
  });
  const [submit] = useState(
    (): Submit<Data, Variables> =>
      (...[options]) =>
        resultOf(execute(options)),
  );
  return [
    {loading, data, error},
    {submit, update: submit, reset},
  ];
}
