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
    return {error: {message: 'failed', cause}};
  }
}
