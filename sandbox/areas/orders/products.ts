export interface Size {
  length: number;
  breadth: number;
  height: number;
  /** In kilograms; lengths are in centimetres. */
  weight: number;
}

export interface Product {
  id: string;
  title: string;
  /** In rupees. */
  price: number;
  /** Of the piece alone. */
  kilograms: number;
  /** The box that it always leaves in, if it has one. */
  box?: Size;
  /** How many numbers, such as IMEIs, tell one piece from another. */
  serialNumbers?: number;
  /** Sold without a prescription, but with its batch on record. */
  isMedicine?: boolean;
}

/** Named after their pictures. */
export const products = {
  phone: {
    id: 'phone',
    title: 'Vega One 5G Phone (128 GB, Blue)',
    price: 14999,
    kilograms: 0.4,
    serialNumbers: 2,
  },
  medicine: {
    id: 'medicine',
    title: 'Dolosafe 500 Pain Relief Tablets, Strip of 10',
    price: 32,
    kilograms: 0.05,
    box: {length: 12, breadth: 8, height: 4, weight: 0.12},
    isMedicine: true,
  },
  lunchBox: {id: 'lunch-box', title: 'Steel Lunch Box, 3 Tiers', price: 449, kilograms: 0.7},
  bottle: {id: 'bottle', title: 'Copper Water Bottle, 1 Litre', price: 699, kilograms: 0.35},
  earphones: {id: 'earphones', title: 'Bluetooth Earphones', price: 1299, kilograms: 0.2},
  saree: {id: 'saree', title: 'Cotton Saree with Zari Border, Maroon', price: 1850, kilograms: 0.6},
  clock: {id: 'wall-clock', title: 'Wooden Wall Clock', price: 799, kilograms: 0.9},
} satisfies Record<string, Product>;
