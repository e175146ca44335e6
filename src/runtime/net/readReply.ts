import {type RequestResult} from './MakeRequest';

/** What a screen makes of a reply. One that it cannot read counts as failed. */
export function readReply<Body, Data>(
  result: RequestResult<Body>,
  read: (body: Body) => Data,
): RequestResult<Data> {
  if (result.error) return {error: result.error};
  try {
    return {data: read(result.data)};
  } catch (cause) {
    return {error: {cause}};
  }
}

/** For a reply that tells nothing without one of its fields. */
export const readWith = <Body>(result: RequestResult<Body>, field: keyof Body) =>
  readReply(result, body => {
    if (!body[field]) throw new Error(`No ${String(field)}`);
    return body;
  });
