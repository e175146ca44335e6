/** Whether every word of the query occurs in the label, in any order. */
export const matchesWords = (query: string, label: string) => {
  const text = label.toLowerCase();
  return query
    .toLowerCase()
    .split(' ')
    .every(word => text.includes(word));
};
