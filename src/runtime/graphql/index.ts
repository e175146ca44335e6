export {addTypePolicies, cache, graphQLClient} from './client';
export {gql} from './gql';
export {mutate} from './mutate';
export {type GQLResult, resultOf} from './result';
export {useGQLQuery} from './useGQLQuery';
