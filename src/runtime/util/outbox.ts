/** Where an outbox keeps what it has to send, oldest first. It outlives the app. */
export interface OutboxStore<Item> {
  count(): number;
  add(items: Item[]): void;
  /** The oldest items, as many as one delivery takes. */
  oldest(): Item[];
  remove(delivered: Item[]): void;
}

interface OutboxOptions<Item> {
  store: OutboxStore<Item>;
  /** Once more than so many wait, they go out. */
  limit: number;
  /** Resolves true when the server has them. */
  deliver(items: Item[]): Promise<boolean>;
}

/**
 * Collects items and sends them in batches, one batch at a time. An item leaves the store only when
 * it has been delivered, so none is lost when the app ends in the middle.
 */
export function outbox<Item>({store, limit, deliver}: OutboxOptions<Item>) {
  let underWay = 0;
  let due = 0;
  let running: Promise<void> | undefined;

  async function deliverAllDue(): Promise<void> {
    do {
      const batch = store.oldest().slice(0, due);
      underWay = batch.length;
      const isDelivered = await deliver(batch).catch(() => false);
      underWay = 0;
      if (isDelivered) store.remove(batch);
      due = isDelivered && batch.length > 0 ? due - batch.length : 0;
    } while (due > 0);
  }

  /** Sends what is stored now. Settles when all of it is delivered, or a batch has failed. */
  async function flush(): Promise<void> {
    due = store.count();
    running ??= deliverAllDue()
      .catch(() => {}) // the disk refused: what was not taken out goes again
      .finally(() => (running = undefined));
    await running;
  }

  return {
    flush,
    add(...items: Item[]): void {
      store.add(items);
      if (store.count() - underWay > limit) void flush();
    },
  };
}
