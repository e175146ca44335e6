import {type Vertical} from './product';

export const health: Record<string, Vertical> = {
  medicine: {
    code: 'OTC',
    hsn: '30049099',
    gst: 5,
    kilograms: 0.05,
    box: {length: 12, breadth: 8, height: 4, weight: 0.12},
    isMedicine: true,
    products: `
      Dolosafe | Dolosafe 500 Pain Relief Tablets | Strip of 10 32 | Strip of 15 45
      Dolosafe | Dolosafe Rub for Colds | 25 g 95 | 50 g 165`,
  },
  hair_oil: {
    code: 'OIL',
    hsn: '33059011',
    gst: 5,
    kilograms: 0.3,
    products: `
      Kesh Veda | Cold-Pressed Coconut Hair Oil | 200 ml 189 | 500 ml 389
      Kesh Veda | Bhringraj Hair Oil | 100 ml 249 | 200 ml 429`,
  },
  soap: {
    code: 'SOP',
    hsn: '34011190',
    gst: 5,
    kilograms: 0.4,
    products: `
      Chandan Leaf | Sandalwood Soap | Pack of 3 165 | Pack of 6 299
      Chandan Leaf | Neem and Tulsi Face Wash | 100 ml 149 | 150 ml 199`,
  },
};

export const grocery: Record<string, Vertical> = {
  rice: {
    code: 'RIC',
    hsn: '10063020',
    gst: 5,
    kilograms: 5,
    products: `
      Annam Farms | Aged Basmati Rice | 1 kg 165 | 5 kg 749
      Annam Farms | Sona Masoori Rice | 5 kg 389 | 10 kg 749
      Annam Farms | Idli Rice | 1 kg 64 | 5 kg 299`,
  },
  pulses: {
    code: 'DAL',
    hsn: '07139090',
    gst: 5,
    kilograms: 1,
    products: `
      Khet Se | Unpolished Toor Dal | 500 g 95 | 1 kg 179
      Khet Se | Moong Dal | 500 g 79 | 1 kg 149
      Khet Se | Kabuli Chana | 500 g 85 | 1 kg 159`,
  },
  spices: {
    code: 'SPC',
    hsn: '09103030',
    gst: 5,
    kilograms: 0.2,
    products: `
      Teekha Laal | Byadgi Chilli Powder | 100 g 75 | 200 g 139
      Teekha Laal | Turmeric Powder | 100 g 42 | 200 g 79
      Teekha Laal | Garam Masala | 50 g 58 | 100 g 105
      Teekha Laal | Sambar Powder | 100 g 68 | 200 g 125`,
  },
  tea: {
    code: 'TEA',
    hsn: '09023020',
    gst: 5,
    kilograms: 0.5,
    products: `
      Malnad Hills | Assam Tea | 250 g 135 | 500 g 259 | 1 kg 499
      Malnad Hills | Filter Coffee Powder | 200 g 149 | 500 g 349`,
  },
  dairy: {
    code: 'DRY',
    hsn: '04059020',
    gst: 5,
    kilograms: 0.6,
    products: `
      Gopala Farm | Cow Ghee | 200 ml 175 | 500 ml 389 | 1 Litre 749
      Gopala Farm | Fresh Paneer | 200 g 89 | 500 g 209
      Gopala Farm | Set Curd | 400 g 45 | 1 kg 99`,
  },
  snacks: {
    code: 'SNK',
    hsn: '19059030',
    gst: 5,
    kilograms: 0.3,
    products: `
      Chatpata | Murukku | 200 g 85 | 400 g 159
      Chatpata | Banana Chips | 200 g 95 | 400 g 179
      Chatpata | Millet Cookies | 150 g 79 | 300 g 149`,
  },
  honey: {
    code: 'HNY',
    hsn: '04090000',
    gst: 5,
    kilograms: 0.5,
    products: `
      Malnad Hills | Wild Forest Honey | 250 g 199 | 500 g 369
      Malnad Hills | Organic Jaggery | 500 g 65 | 1 kg 119`,
  },
};

export const play: Record<string, Vertical> = {
  toy: {
    code: 'TOY',
    hsn: '95030090',
    gst: 5,
    kilograms: 0.4,
    products: `
      Kilkari | Lacquered Wooden Stacking Rings | 5 Rings 349 | 7 Rings 449
      Kilkari | Pull-Along Wooden Elephant | Red 399 | Blue 399
      Kilkari | Carrom Board with Coins | 50 cm 899 | 66 cm 1499`,
  },
  notebook: {
    code: 'NBK',
    hsn: '48202000',
    gst: 0,
    kilograms: 0.5,
    products: `
      Lekhan | Ruled Notebooks, 180 Pages | Pack of 3 149 | Pack of 6 279 | Pack of 12 529
      Lekhan | Handmade Paper Diary | Maroon 299 | Green 299`,
  },
  book: {
    code: 'BOK',
    hsn: '49011010',
    gst: 0,
    kilograms: 0.3,
    products: `
      Saras Prakashan | The Monsoon Diaries | Paperback 299 | Hardcover 549
      Saras Prakashan | Recipes of the Western Ghats | Hardcover 699
      Gulmohar Books | Stories from the Old Bazaar | Paperback 249`,
  },
};
