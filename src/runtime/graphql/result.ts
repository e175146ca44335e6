import {type ErrorLike} from '@apollo/client';

/** What an operation ends with. */
export type GQLResult<Data, Failure = ErrorLike> =
  {data: Data; error?: undefined} | {data?: undefined; error: Failure};

/** The outcome as a value: the client's promises reject. */
export const resultOf = <Data>(answer: Promise<{data?: Data | null}>): Promise<GQLResult<Data>> =>
  answer.then(
    ({data}) => ({data: data as Data}),
    (error: ErrorLike) => ({error}),
  );
