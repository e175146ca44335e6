import {
  type ApolloCache,
  type MutationUpdaterFunction,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import {type Change, type RequestError, type RequestResult, sendChange} from '@/runtime/net';
import {graphQLClient} from './client';

interface Mutation<Data, Variables extends OperationVariables> extends Change<Data> {
  /** Brings what the cache keeps in line with what the server has changed. */
  update?: MutationUpdaterFunction<Data, Variables, ApolloCache>;
}

/**
 * Sends a change over GraphQL, as `MakeRequest` does over REST:
 *
 *     export const joinReward = (rewardId: string) =>
 *       mutate(OPT_IN_REWARD, {rewardId}, {
 *         changes: 'rewards',
 *         isDone: async () => (await readReward(rewardId)).hasJoined,
 *       });
 */
export function mutate<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  {update, ...change}: Mutation<NoInfer<Data>, NoInfer<Variables>>,
): Promise<RequestResult<Data>> {
  const send = (): Promise<RequestResult<Data>> =>
    graphQLClient.mutate({mutation, variables, update} as never).then(
      ({data}) => ({data: data as Data}),
      (failure: RequestError) => ({error: {...failure, message: failure.message}}),
    );
  return sendChange(JSON.stringify([mutation, variables]), change, send);
}
