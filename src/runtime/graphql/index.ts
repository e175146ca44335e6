export {addTypePolicies, cache, graphQLClient} from './client';
export {gql} from './gql';
export {type GQLResult, resultOf} from './result';
export {useGQLMutation, type GQLMutationState} from './useGQLMutation';
export {useGQLQuery, type GQLQueryState} from './useGQLQuery';
