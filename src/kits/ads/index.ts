export * from './records';
export {SelectionBar} from './SelectionBar';
export {useSelectedListings} from './selectedListings';
export {fetchWallet, useWallet} from './wallet';
