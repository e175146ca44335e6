import {type Area} from './area';

export type ReturnsScreens = {
  ReturnsHome: object | undefined;
  ReturnsHomeSearch: object | undefined;
  ReturnDetails: object | undefined;
};

/** What buyers send back. */
export const returns: Area<ReturnsScreens> = {
  path: 'returns',
  screens: {
    ReturnsHome: {title: 'Returns', path: ''},
    ReturnsHomeSearch: {title: 'Search Returns', path: 'search'},
    ReturnDetails: {title: 'Return', path: 'detail'},
  },
};
