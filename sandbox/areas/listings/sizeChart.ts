import {type Product} from '../../shop/products/product';

const charts: Record<string, {unit: string; names: string[]; sizes: Record<string, number[]>}[]> = {
  sandal: [
    {unit: 'cm', names: ['Foot length'], sizes: {6: [24.5], 7: [25.4], 8: [26.2], 9: [27.1]}},
  ],
  kurta: [
    {
      unit: 'cm',
      names: ['Chest', 'Shoulder', 'Length'],
      sizes: {S: [96, 43, 100], M: [102, 45, 102], L: [108, 47, 104], XL: [114, 49, 106]},
    },
    {
      unit: 'inches',
      names: ['Chest', 'Shoulder', 'Length'],
      sizes: {S: [38, 17, 39], M: [40, 18, 40], L: [42, 18, 41], XL: [45, 19, 42]},
    },
  ],
};

/** How the sizes of clothes and shoes measure. */
export const sizeChartOf = ({vertical, brand}: Product) => ({
  key: 'sizeChart',
  title: 'Size chart',
  order: 5,
  guideline: [
    {title: 'How to measure', text: 'Lay the piece flat and measure it from seam to seam.'},
  ],
  attributes: [
    {key: 'brand', title: 'Brand', value: brand},
    {key: 'fit', title: 'Fit', value: ''},
  ],
  units: Object.fromEntries(
    (charts[vertical] ?? charts.kurta).map(({unit, names, sizes}) => [
      unit,
      {
        title: unit,
        unitValue: Object.fromEntries(
          Object.entries(sizes).map(([size, values]) => [
            size,
            values.map((value, index) => ({headerName: names[index], value: `${value} ${unit}`})),
          ]),
        ),
      },
    ]),
  ),
});
