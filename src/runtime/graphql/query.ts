import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import {type RequestError, type RequestResult} from '@/runtime/net';
import {graphQLClient} from './client';

/** The outcome as a value: the client's promises reject. */
export const resultOf = <Data>(
  answer: Promise<{data?: Data | null}>,
): Promise<RequestResult<Data>> =>
  answer.then(
    ({data}) => ({data: data as Data}),
    (failure: RequestError) => ({error: {...failure, message: failure.message}}),
  );

/** Asks the server over GraphQL, as `MakeRequest` does over REST. What the cache holds is no answer. */
export const query = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<RequestResult<Data>> =>
  resultOf(
    graphQLClient.query<Data>({query: document, variables, fetchPolicy: 'no-cache'} as never),
  );
