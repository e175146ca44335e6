/** Every step to a new listing has it, from the first choice to the last word. */
export const NEW_LISTING = 'Create a New Listing';
