import {type Area} from './area';

export type ClaimsScreens = {
  TVGHome: object | undefined;
};

/** Claims for what came back broken, or not at all. */
export const claims: Area<ClaimsScreens> = {
  path: 'tvg',
  screens: {
    TVGHome: {title: 'TVG Claims', path: '*'},
  },
};
