export {addTypePolicies, cache, graphQLClient} from './client';
export {gql} from './gql';
export {type GQLResult, resultOf} from './result';
export {useGQLMutation} from './useGQLMutation';
export {useGQLQuery} from './useGQLQuery';
