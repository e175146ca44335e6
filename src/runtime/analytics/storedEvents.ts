import {deleteFromDeviceStorage, getDeviceStorage, setDeviceStorage} from '@/runtime/storage';
import {isRecord, type OutboxStore} from '@/runtime/util';

/** Events a page, and a delivery. */
const PAGE = 50;

/**
 * A list kept on the device, in pages: weeks without network collect thousands of events, and one
 * more must not cost writing them all again. The first page lies under the list's own key.
 */
export function storedEvents<Event>(key: string): OutboxStore<Event> {
  const pagesKey = `${key}_PAGES`;
  const keyOf = (page: number) => (page === 0 ? key : `${key}_${page}`);

  function read(page: number): Event[] {
    const events = getDeviceStorage({key: keyOf(page)});
    return Array.isArray(events) ? events : [];
  }
  const write = (page: number, data: Event[]) => setDeviceStorage({key: keyOf(page), data});

  function pages(): {first: number; last: number} {
    const stored = getDeviceStorage({key: pagesKey});
    return isRecord(stored)
      ? {first: Number(stored.first), last: Number(stored.last)}
      : {first: 0, last: 0};
  }
  // Pages count from the moment this is written: the app may end between any two of these lines.
  const setPages = (data: {first: number; last: number}) => setDeviceStorage({key: pagesKey, data});

  return {
    count() {
      const {first, last} = pages();
      const oldest = read(first).length;
      // Between the first page and the last every page is full.
      return first === last ? oldest : oldest + (last - first - 1) * PAGE + read(last).length;
    },
    add(events) {
      const {first, last} = pages();
      const newest = read(last);
      const room = Math.max(PAGE - newest.length, 0);
      if (room > 0) write(last, [...newest, ...events.slice(0, room)]);
      let page = last;
      for (let at = room; at < events.length; at += PAGE) {
        write(++page, events.slice(at, at + PAGE));
      }
      if (page > last) setPages({first, last: page});
    },
    oldest: () => read(pages().first).slice(0, PAGE), // earlier versions filled one page with all
    remove(delivered) {
      const {first, last} = pages();
      const left = read(first).slice(delivered.length);
      if (left.length > 0 || first === last) return write(first, left);
      setPages({first: first + 1, last});
      deleteFromDeviceStorage({key: keyOf(first)});
    },
  };
}
