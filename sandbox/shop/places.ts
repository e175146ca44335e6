import {type Shop} from '../market';
import {cellsOf} from '../table';

/** A warehouse of the seller, where parcels are picked up. */
export interface Place {
  id: string;
  name: string;
  street: string;
  city: string;
  pin: string;
}

const bengaluru = `
  Peenya Godown | 24 Second Phase, Peenya | Bengaluru | 560058
  Jayanagar Shop | 11 Fourth Block, Jayanagar | Bengaluru | 560011`;

/** By account name; the others are in Bengaluru. */
const places: Record<string, string> = {
  '9876543210': `
  Kanchipuram Weavers’ House | 9 Gandhi Road | Kanchipuram | 631501`,
  drawer: `
  Mysuru | 3 Sayyaji Rao Road | Mysuru | 570001
  Mandya | 18 Market Road | Mandya | 571401
  Hassan | 7 Station Road | Hassan | 573201
  Tumakuru | 22 Ashoka Nagar | Tumakuru | 572103
  Kolar | 5 Clock Tower Road | Kolar | 563101
  Ramanagara | 14 Silk Market | Ramanagara | 562159`,
  hyper: `
  Koramangala Dark Store | 80 Feet Road, Koramangala | Bengaluru | 560034`,
};

export const placesOf = ({seller}: Shop): Place[] =>
  cellsOf(places[seller.accountName] ?? bengaluru).map(([name, street, city, pin], index) => ({
    id: `LOC${index + 1}`,
    name,
    street,
    city,
    pin,
  }));
