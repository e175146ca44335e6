/** Records that many screens show, and several change. */
export type SharedRecords = 'listings' | 'drafts';

const changes: Record<SharedRecords, number> = {listings: 0, drafts: 0};

/** Grows with every change that the seller makes: what was read before may be out of date. */
export const changesOf = (records: SharedRecords): number => changes[records];

/** For a call that changes some of them. */
export async function changing<Result extends {error?: unknown}>(
  records: SharedRecords,
  call: Promise<Result>,
): Promise<Result> {
  const result = await call;
  if (!result.error) changes[records]++;
  return result;
}
