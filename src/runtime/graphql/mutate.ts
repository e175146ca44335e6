import {
  type ApolloCache,
  type MutationUpdaterFunction,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import {type Change, type RequestResult, sendChange} from '@/runtime/net';
import {graphQLClient} from './client';
import {resultOf} from './query';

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
  const send = () => resultOf(graphQLClient.mutate<Data>({mutation, variables, update} as never));
  return sendChange(JSON.stringify([mutation, variables]), change, send, variables);
}
