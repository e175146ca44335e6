import {type Vertical} from './product';

export const fashion: Record<string, Vertical> = {
  saree: {
    code: 'SAR',
    hsn: '52085990',
    gst: 5,
    kilograms: 0.6,
    products: `
      Neelambari | Cotton Saree with Zari Border | Maroon 1850 | Navy 1850 | Green 1850 | Yellow 1850
      Neelambari | Kanchi Silk Saree | Red 6490 | Green 6490 | Blue 6490
      Sutradhaara | Linen Saree with Tassels | Pink 1399 | Blue 1399
      Sutradhaara | Chanderi Saree | Yellow 2299 | Maroon 2299 | Navy 2299`,
  },
  kurta: {
    code: 'KRT',
    hsn: '62044290',
    gst: 5,
    kilograms: 0.35,
    products: `
      Rangrez Lane | Straight Cotton Kurta | S, Blue 749 | M, Blue 749 | L, Blue 749 | XL, Blue 749
      Rangrez Lane | Anarkali Kurta with Dupatta | M, Maroon 1499 | L, Maroon 1499
      Dhaaga | Men’s Khadi Kurta | M, Yellow 999 | L, Yellow 999 | XL, Yellow 999`,
  },
  dupatta: {
    code: 'DUP',
    hsn: '62149090',
    gst: 5,
    kilograms: 0.2,
    products: `
      Sutradhaara | Bandhani Dupatta | Red 599 | Yellow 599 | Green 599
      Neelambari | Banarasi Silk Dupatta | Pink 1299 | Navy 1299`,
  },
  kids_clothing: {
    code: 'KID',
    hsn: '62092090',
    gst: 5,
    kilograms: 0.3,
    products: `
      Nanhe Paon | Kids Rain Coat with Hood | 4-5 Years, Yellow 549 | 6-7 Years, Yellow 549
      Nanhe Paon | Cotton Frock with Block Print | 2-3 Years, Pink 449 | 4-5 Years, Pink 449`,
  },
  sandal: {
    code: 'SND',
    hsn: '64039990',
    gst: 5,
    kilograms: 0.6,
    products: `
      Padchinh | Leather Kolhapuri Chappals | Size 6, Brown 899 | Size 7, Brown 899 | Size 8, Brown 899
      Padchinh | Everyday Slippers | Size 7, Navy 349 | Size 8, Navy 349 | Size 9, Navy 349`,
  },
};
