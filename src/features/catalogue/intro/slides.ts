import {type ImageSourcePropType} from 'react-native';
import addProductInfo from '@/assets/images/catalogue/addProductInfo.png';
import createNewListing from '@/assets/images/catalogue/createNewListing.png';
import onStoreListings from '@/assets/images/catalogue/onStoreListings.png';
import selectBrand from '@/assets/images/catalogue/selectBrand.png';
import submitSuccessful from '@/assets/images/catalogue/submitSuccessful.png';
import {OvColors} from '@/ui/theme';

interface Slide {
  text: string;
  image: ImageSourcePropType;
  backgroundColor: string;
}

/** How a new listing comes about. */
export const slides: Slide[] = [
  {
    text: 'Introducing listing creation through seller app! Click on “Add listing” to start a new listing',
    image: onStoreListings,
    backgroundColor: OvColors.Blue,
  },
  {
    text: 'Select an approved vertical or easily apply for vertical approval',
    image: createNewListing,
    backgroundColor: '#F5A623',
  },
  {
    text: 'Select an approved brand or easily apply for brand approval',
    image: selectBrand,
    backgroundColor: '#27AC70',
  },
  {
    text: 'Click images directly or upload from existing images. Add product information and submit.',
    image: addProductInfo,
    backgroundColor: OvColors.Blue,
  },
  {
    text: 'And that’s it. The new listing is created and submitted for quality check. Explore now!',
    image: submitSuccessful,
    backgroundColor: '#F5A623',
  },
];
