import {type Vertical} from './product';

export const electronics: Record<string, Vertical> = {
  mobile: {
    code: 'MOB',
    hsn: '85171300',
    gst: 18,
    kilograms: 0.4,
    serialNumbers: 2,
    products: `
      Vega One | Vega One 5G Phone | 128 GB, Blue 14999 | 128 GB, Black 14999 | 256 GB, Black 16999
      Vega One | Vega One Lite Phone | 64 GB, Green 8499 | 64 GB, Black 8499
      Taaraz | Taaraz Keypad Phone with Torch | Red 1399 | Navy 1399`,
  },
  headphone: {
    code: 'HPH',
    hsn: '85183011',
    gst: 18,
    kilograms: 0.2,
    products: `
      Dhwani Beats | Bluetooth Earphones | Navy 1299 | Red 1299 | Green 1299
      Dhwani Beats | Over-Ear Headphones with Mic | Black 2199 | Blue 2199
      Surtaal | Wired Earphones, 3.5 mm | Black 249 | Pink 249`,
  },
  power_bank: {
    code: 'PWB',
    hsn: '85076000',
    gst: 18,
    kilograms: 0.45,
    products: `
      Urja Volt | Power Bank with Two Ports | 10000 mAh 1099 | 20000 mAh 1799
      Urja Volt | Pocket Power Bank | 5000 mAh, Blue 699 | 5000 mAh, Pink 699`,
  },
  mobile_cover: {
    code: 'MCV',
    hsn: '39269099',
    gst: 18,
    kilograms: 0.05,
    products: `
      Kavachh | Soft Back Cover for Vega One 5G | Black 199 | Blue 199 | Pink 199 | Green 199
      Kavachh | Flip Cover for Vega One Lite | Brown 349 | Black 349`,
  },
  smart_watch: {
    code: 'SWT',
    hsn: '91021900',
    gst: 18,
    kilograms: 0.15,
    products: `
      Tik Tak | Fitness Watch with Heart Rate | Black 1999 | Pink 1999 | Green 1999
      Tik Tak | Calling Watch, Round Dial | Brown 2799 | Black 2799`,
  },
  speaker: {
    code: 'SPK',
    hsn: '85182100',
    gst: 18,
    kilograms: 0.6,
    products: `
      Surtaal | Portable Bluetooth Speaker | Red 1499 | Navy 1499 | Black 1499
      Surtaal | Tower Speaker, 60 W | Black 4299`,
  },
  data_cable: {
    code: 'CBL',
    hsn: '85444299',
    gst: 18,
    kilograms: 0.06,
    products: `
      Urja Volt | Braided USB-C Cable | 1 m 179 | 2 m 249
      Urja Volt | 3-in-1 Charging Cable | 1.2 m 299`,
  },
};
