/** What a payment holds besides order items. */
export interface Service {
  key: 'warehouse' | 'tvg' | 'ads' | 'tds';
  id: string;
}

interface Kind {
  title: string;
  label: string;
  about: string;
  /** Taxed; in hundredths of a rupee. */
  fees?: Record<string, number>;
  /** What the seller gets. */
  credit?: number;
}

const GST = 18;

export const kinds: Record<Service['key'], Kind> = {
  warehouse: {
    title: 'Storage and handling',
    label: 'Warehouse',
    about: 'Pieces that lay in the marketplace’s warehouse',
    fees: {'Storage Fee': 42_50, 'Handling Fee': 18_00},
  },
  tvg: {
    title: 'Claim for a damaged return',
    label: 'Claim',
    about: 'Paid in full after a look at your pictures',
    credit: 349_00,
  },
  ads: {
    title: 'Winter Bestsellers campaign',
    label: 'Product Ads',
    about: 'Clicks on your products',
    fees: {'Clicks on Products': 150_00},
  },
  tds: {
    title: 'Income tax paid back',
    label: 'TDS',
    about: 'For the certificate that you sent us',
    credit: 86_40,
  },
};

export const feesOf = ({key}: Service): [name: string, amount: number, tax: number][] =>
  Object.entries(kinds[key].fees ?? {}).map(([name, amount]) => [
    name,
    -amount,
    -Math.round((amount * GST) / 100),
  ]);

export const amountOf = (service: Service): number =>
  feesOf(service).reduce(
    (total, [, amount, tax]) => total + amount + tax,
    kinds[service.key].credit ?? 0,
  );

/** Each comes along with every so many payments. */
const rhythms: Record<Service['key'], number> = {warehouse: 2, tvg: 5, ads: 3, tds: 8};

export const servicesOn = (number: number): Service[] =>
  (Object.keys(rhythms) as Service['key'][])
    .filter(key => number % rhythms[key] === 0)
    .map(key => ({key, id: `${key.toUpperCase()}${61000 - number}`}));
