/** Whether a question that is answered anew is still among those of its status. */
export const staysIn = (status: string): boolean => status === 'IN_REVIEW' || status === 'BOOKMARK';
