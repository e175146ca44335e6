import {demoSellers, type DemoSeller} from './sellers';

/** One seller's business. */
export interface Shop {
  seller: DemoSeller;
}

/** One that is still being opened has listed and sold nothing yet. */
export const isOpen = ({seller}: Shop): boolean =>
  seller.profile.state_details?.state !== 'ONBOARDING';

/** All that lives between two resets. */
export interface Market {
  shops: Shop[];
}

export const openMarket = (): Market => ({shops: demoSellers.map(seller => ({seller}))});

/**
 * Gives an area a memory of its own for each shop, or for the whole market: made when first asked
 * for, gone at the next reset.
 *
 *     const inboxOf = remember((shop: Shop) => sampleNotifications(shop));
 */
export function remember<Owner extends object, Memory>(begin: (owner: Owner) => Memory) {
  const memories = new WeakMap<Owner, Memory>();
  return (owner: Owner): Memory => {
    const known = memories.get(owner);
    if (known !== undefined) return known;
    const begun = begin(owner);
    memories.set(owner, begun);
    return begun;
  };
}
