import {createHash} from 'node:crypto';
import {cellsOf} from '../../table';

export interface Size {
  length: number;
  breadth: number;
  height: number;
  /** In kilograms; lengths are in centimetres. */
  weight: number;
}

/** What the products of one vertical have in common. */
interface Kind {
  /** The code of the tax on goods. */
  hsn: string;
  /** That tax, in percent. */
  gst: number;
  /** Of the piece alone. */
  kilograms: number;
  /** The box that it always leaves in, if it has one. */
  box?: Size;
  /** How many numbers, such as IMEIs, tell one piece from another. */
  serialNumbers?: number;
  /** Sold without a prescription, but with its batch on record. */
  isMedicine?: boolean;
}

export interface Vertical extends Kind {
  /** Begins the ids of its products. */
  code: string;
  /** A line for each product: brand | title | its variants, each with its price in rupees. */
  products: string;
}

/** One article of the marketplace's catalogue, whoever sells it. */
export interface Product extends Kind {
  /** The product's serial number in the marketplace. */
  osn: string;
  /** The marketplace's key of the vertical: `water_bottle`. */
  vertical: string;
  brand: string;
  title: string;
  /** The title without the variant; the variants of one product share it. */
  family: string;
  /** Such as `128 GB, Blue`. */
  variant: string;
  /** What it usually sells for, in rupees. */
  price: number;
  /** The most that may be asked for it. */
  mrp: number;
  /** The file name of its picture, without the ending. */
  picture: string;
  /** What sellers like to call it. */
  skuId: string;
}

export function productsOf(vertical: string, {code, products, ...kind}: Vertical): Product[] {
  return cellsOf(products).flatMap(([brand, family, ...variants], position) =>
    variants.map((text, index): Product => {
      const [, variant, price] = /^(.*) (\d+)$/.exec(text)!;
      const title = `${family} (${variant})`;
      const shortVariant = variant.replace(/([A-Za-z]{3})[a-z]*/g, '$1').replace(/[^\w-]/g, '');
      return {
        ...kind,
        osn: code + serialNumber(title),
        vertical,
        brand,
        title,
        family,
        variant,
        price: Number(price),
        mrp: Math.ceil((Number(price) * (1.2 + 0.15 * (position % 3))) / 10) * 10,
        picture: pictureOf(ownDrawings[family] ?? vertical, variant),
        skuId: `${code}-${position + 1}0${index + 1}-${shortVariant.toUpperCase()}`,
      };
    }),
  );
}

/** Comes from the title, so that it stays when products are added. */
function serialNumber(title: string): string {
  const digest = createHash('sha256').update(title).digest('hex');
  return BigInt(`0x${digest}`).toString(36).slice(-9).toUpperCase();
}

/** What looks like no other product of its vertical. */
const ownDrawings: Partial<Record<string, string>> = {
  'Brass Akhand Diya': 'diya',
  'Turmeric Powder': 'turmeric',
  'Neem and Tulsi Face Wash': 'face-wash',
};

/** `saree-maroon`: the same drawing in the variant's colour. */
function pictureOf(kind: string, variant: string): string {
  const colour = variant.split(', ').at(-1)!;
  const drawing = kind.replaceAll('_', '-');
  return /^[A-Z][a-z]+$/.test(colour) ? `${drawing}-${colour.toLowerCase()}` : drawing;
}
