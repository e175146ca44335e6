export {addTypePolicies, cache, graphQLClient} from './client';
export {type ReplyOf, type VariablesOf} from './documents';
export {gql} from './gql';
export {mutate} from './mutate';
export {query} from './query';
export {useGQLQuery} from './useGQLQuery';
