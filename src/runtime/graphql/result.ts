import {type ErrorLike} from '@apollo/client';

/** What an operation ends with. "CANCELLED": a newer call or leaving the screen came first. */
export type GQLResult<Data, Failure = ErrorLike> =
  {data: Data; error?: undefined} | {data?: undefined; error: Failure};

/** The outcome as a value: the client's promises reject. */
export const resultOf = <Data>(answer: Promise<{data?: Data | null}>): Promise<GQLResult<Data>> =>
  answer.then(
    ({data}) => ({data: data as Data}),
    (error: ErrorLike) => ({error}),
  );
