/** Said of every change that the server did not make. */
export const REWARD_UPDATE_FAILURE = 'Action failed. Please try again later';
