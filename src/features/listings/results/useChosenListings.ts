import {useState} from 'react';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';

const none: ReadonlySet<string> = new Set();

/** The listings that the seller picks to change them all at once. */
export function useChosenListings(rows: ListingRecord[]) {
  const [isChoosing, setChoosing] = useState(false);
  const [chosen, setChosen] = useState(none);

  const begin = () => {
    ListingsListTracker.target(targets.BULK_ACTION.ON).on();
    setChoosing(true);
  };
  const end = () => {
    ListingsListTracker.target(targets.BULK_ACTION.OFF).off();
    setChoosing(false);
    setChosen(none);
  };
  const toggle = ({key}: ListingRecord) =>
    setChosen(before => {
      const after = new Set(before);
      if (!after.delete(key)) after.add(key);
      return after;
    });

  return {
    isChoosing,
    /** Only what is in the list still: a filter may have taken some out. */
    listings: rows.filter(({key}) => chosen.has(key)),
    has: ({key}: ListingRecord) => chosen.has(key),
    begin,
    end,
    /** For the screen's way back, which first ends the choosing. */
    mayLeave() {
      if (isChoosing) end();
      return !isChoosing;
    },
    toggle,
  };
}
