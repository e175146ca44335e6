import {type AdGroup} from '@/kits/ads';
import {MakeRequest, type Optional, readWith, type RequestResult} from '@/runtime/net';

type Groups = Optional<{groups: AdGroup[]}>;
type Listings = Optional<{listings: ListingSummary[]}>;

export interface ListingSummary extends Optional<{
  title: string;
  skuId: string;
  vertical: string;
  status: string;
  serviceProfile: string;
  stock: number;
  sellingPrice: number;
  image: string;
}> {
  id: string;
}

/** As many listings as the server takes at a time. */
const BATCH_SIZE = 40;

/** An empty list makes one empty batch. */
function getBatchedItems<Item>(size: number, items: readonly Item[]): Item[][] {
  const count = Math.max(1, Math.ceil(items.length / size));
  return Array.from({length: count}, (_, batch) => items.slice(batch * size, (batch + 1) * size));
}

/** Asks batch after batch, and joins the answers. The first failure is the outcome of all. */
async function inBatches<Reply>(
  ids: readonly string[],
  request: (batch: string[]) => Promise<RequestResult<Reply>>,
  join: (before: Reply, next: Reply) => Reply,
): Promise<RequestResult<Reply>> {
  const [first, ...batches] = getBatchedItems(BATCH_SIZE, ids);
  let joined = await request(first);
  for (const batch of batches) {
    if (joined.error) break;
    const next = await request(batch);
    joined = next.error ? next : {data: join(joined.data, next.data)};
  }
  return joined;
}

/** The same kind of product may come in several batches. */
function joinGroups(before: Groups, next: Groups): Groups {
  const groups = new Map(before.groups?.map(group => [String(group.commodityId), group]));
  for (const group of next.groups ?? []) {
    const key = String(group.commodityId);
    const known = groups.get(key);
    const listingIds = [...(known?.listingIds ?? []), ...group.listingIds];
    groups.set(key, {...(known ?? group), listingIds});
  }
  return {groups: [...groups.values()]};
}

/** Sorts listings into ad groups, by the kind of product. */
export const fetchGroupByAdGroups = (ids: readonly string[], campaignId?: string) =>
  inBatches<Groups>(
    ids,
    batch =>
      MakeRequest({
        method: 'post',
        changes: 'nothing',
        path: 'pla/campaigns/group/listings',
        params: {campaignId},
        body: batch,
      }),
    joinGroups,
  );

const fetchListingsByIds = (ids: readonly string[]) =>
  inBatches<Listings>(
    ids,
    async listingIds =>
      readWith(
        await MakeRequest<Listings>({
          method: 'post',
          changes: 'nothing',
          path: 'pla/listings/search',
          body: {listingIds},
        }),
        'listings',
      ),
    (before, next) => ({listings: [...(before.listings ?? []), ...(next.listings ?? [])]}),
  );

/** The ad groups that the picked listings make, and what is known of each listing, by its id. */
export async function fetchReview(
  ids: readonly string[],
  nonRemovableIds: readonly string[],
  campaignId?: string,
) {
  const [grouping, details] = await Promise.all([
    fetchGroupByAdGroups(ids, campaignId),
    fetchListingsByIds([...new Set([...ids, ...nonRemovableIds])]),
  ]);
  if (grouping.error) return grouping;
  if (details.error) return details;
  const listings = new Map(details.data.listings?.map(listing => [listing.id, listing]));
  return {data: {groups: grouping.data.groups, listings}};
}
