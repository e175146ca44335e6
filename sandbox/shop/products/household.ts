import {type Vertical} from './product';

export const kitchen: Record<string, Vertical> = {
  lunch_box: {
    code: 'LNB',
    hsn: '73239390',
    gst: 5,
    kilograms: 0.7,
    products: `
      Rasoi Ratna | Steel Lunch Box | 3 Tiers 449 | 2 Tiers 349 | 4 Tiers 549
      Rasoi Ratna | Steel Tiffin with Cloth Bag | Blue 479 | Maroon 479
      Dabbawala Lane | Leakproof Kids Lunch Box | Pink 299 | Green 299`,
  },
  water_bottle: {
    code: 'BTL',
    hsn: '74181022',
    gst: 5,
    kilograms: 0.35,
    products: `
      Tamra | Copper Water Bottle | 1 Litre 699 | 750 ml 599
      Tamra | Hammered Copper Bottle with Two Glasses | Set of 3 1249
      Pravaah | Insulated Steel Bottle | 500 ml, Blue 549 | 1 Litre, Blue 749 | 1 Litre, Green 749`,
  },
  pressure_cooker: {
    code: 'PCK',
    hsn: '76151030',
    gst: 5,
    kilograms: 2.1,
    products: `
      Chulha | Aluminium Pressure Cooker | 3 Litres 1149 | 5 Litres 1499 | 7.5 Litres 1999
      Chulha | Steel Pressure Cooker, Induction Base | 3 Litres 1899 | 5 Litres 2399`,
  },
  pan: {
    code: 'PAN',
    hsn: '76151021',
    gst: 5,
    kilograms: 1.2,
    products: `
      Lohagarh | Cast Iron Dosa Tawa | 28 cm 999 | 30 cm 1149
      Lohagarh | Deep Kadhai with Glass Lid | 2 Litres 1099 | 3 Litres 1299
      Chulha | Non-Stick Fry Pan | 24 cm, Red 749 | 24 cm, Black 749`,
  },
  container: {
    code: 'JAR',
    hsn: '39241090',
    gst: 5,
    kilograms: 0.8,
    products: `
      Rasoi Ratna | Masala Dabba with 7 Cups | Steel 649
      Bharani | Ceramic Pickle Jar | 500 ml, Brown 329 | 1 Litre, Brown 449
      Bharani | Airtight Storage Jars | Set of 6, Green 599 | Set of 12, Green 999`,
  },
  mug: {
    code: 'MUG',
    hsn: '69111011',
    gst: 5,
    kilograms: 0.4,
    products: `
      Bharani | Hand-Painted Chai Cups | Set of 6, Blue 549 | Set of 6, Maroon 549
      Bharani | Ceramic Coffee Mug | Yellow 229 | Navy 229 | Green 229`,
  },
};

export const home: Record<string, Vertical> = {
  wall_clock: {
    code: 'CLK',
    hsn: '91052100',
    gst: 18,
    kilograms: 0.9,
    products: `
      Samay | Wooden Wall Clock | Brown 799 | Black 799
      Samay | Silent Kitchen Clock | Red 449 | Green 449 | Navy 449`,
  },
  bedsheet: {
    code: 'BED',
    hsn: '63041910',
    gst: 5,
    kilograms: 1.1,
    products: `
      Kashi Looms | Cotton Bedsheet with Two Pillow Covers | Blue 899 | Maroon 899 | Green 899
      Kashi Looms | Jaipuri Block Print Double Bedsheet | Yellow 1199 | Pink 1199`,
  },
  curtain: {
    code: 'CRT',
    hsn: '63039200',
    gst: 5,
    kilograms: 1.3,
    products: `
      Aangan Lane | Room-Darkening Door Curtains, Set of 2 | Brown 849 | Navy 849 | Maroon 849
      Aangan Lane | Sheer Window Curtains, Set of 2 | Yellow 599 | Pink 599`,
  },
  lamp: {
    code: 'LMP',
    hsn: '94052900',
    gst: 18,
    kilograms: 1,
    products: `
      Deepam | Table Lamp with Cotton Shade | Yellow 1099 | Maroon 1099
      Deepam | Brass Akhand Diya | Small 349 | Large 599`,
  },
  cushion: {
    code: 'CSH',
    hsn: '63049239',
    gst: 5,
    kilograms: 0.5,
    products: `
      Kashi Looms | Embroidered Cushion Covers, Set of 5 | Maroon 649 | Blue 649 | Yellow 649`,
  },
  towel: {
    code: 'TWL',
    hsn: '63026090',
    gst: 5,
    kilograms: 0.5,
    products: `
      Aangan Lane | Cotton Bath Towel | Blue 399 | Pink 399 | Green 399
      Aangan Lane | Handloom Gamcha, Set of 3 | Red 349`,
  },
};
