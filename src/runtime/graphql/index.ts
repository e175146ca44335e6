export {addTypePolicies, cache, graphQLClient} from './client';
export {GraphQLClientProvider} from './GraphQLClientProvider';
export {type GQLResult} from './result';
export {useGQLMutation, type GQLMutationState} from './useGQLMutation';
export {useGQLQuery, type GQLQueryState} from './useGQLQuery';
