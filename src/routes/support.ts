import {type Area} from './area';

export type SupportScreens = {
  HelpCenter: object | undefined;
  SupportHome: object | undefined;
};

/** Help, and the tickets that ask for it. */
export const support: Area<SupportScreens> = {
  path: 'support',
  screens: {
    HelpCenter: {title: 'Help Center', path: ''},
    SupportHome: {title: 'My Tickets', path: 'SupportHome'},
  },
};
