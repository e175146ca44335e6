/** What the searches of the catalogue and of its approvals call their presses. */
export const catalogueSearchTargets = {
  clear: 'Search_Clear',
  submit: 'Search_Submit',
  submitVerb: 'plain',
  chooseEarlier: 'History_Item',
  removeEarlier: 'History_Clear',
  clearHistory: 'History_Clear_All',
} as const;
