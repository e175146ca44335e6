import {
  CombinedGraphQLErrors,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import {type RequestError, type RequestResult} from '@/runtime/net';
import {graphQLClient} from './client';

const isAnswer = (failure: Error) =>
  failure.constructor === Error || CombinedGraphQLErrors.is(failure);

/** The outcome as a value: the client's promises reject. */
export const resultOf = <Data>(
  answer: Promise<{data?: Data | null}>,
): Promise<RequestResult<Data>> =>
  answer.then(
    ({data}) => ({data: data as Data}),
    (failure: Error & RequestError) => ({
      // What the client or our own code threw is for engineers.
      error: isAnswer(failure) ? {...failure, message: failure.message} : {cause: failure},
    }),
  );

/** Asks the server over GraphQL, as `MakeRequest` does over REST. What the cache holds is no answer. */
export const query = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<RequestResult<Data>> =>
  resultOf(
    graphQLClient.query<Data>({query: document, variables, fetchPolicy: 'no-cache'} as never),
  );
