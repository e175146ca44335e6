// The phones' engine may lack `with` and `toSpliced`.

export const replaceAt = <Item>(list: Item[], position: number, item: Item) =>
  list.map((one, index) => (index === position ? item : one));

export const removeAt = <Item>(list: Item[], position: number) =>
  list.filter((_, index) => index !== position);
