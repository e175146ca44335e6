/**
 * Maps two answer keys to the strings that name them.
 */
export const targets = {RateNow: 'Now_Playstore', Later: 'Later'};
