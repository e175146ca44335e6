import {cellsOf} from '../table';

const lines = `
  Home & Kitchen | Cooking | pressure_cooker pan
  Home & Kitchen | Dining and Storage | lunch_box water_bottle container mug
  Home & Kitchen | Decor | wall_clock lamp cushion
  Home & Kitchen | Linen | bedsheet curtain towel
  Electronics | Phones | mobile mobile_cover power_bank data_cable
  Electronics | Sound and Wearables | headphone speaker smart_watch
  Clothing & Footwear | Ethnic Wear | saree kurta dupatta
  Clothing & Footwear | Kids | kids_clothing
  Clothing & Footwear | Footwear | sandal
  Everyday | Health and Care | medicine hair_oil soap
  Everyday | Grocery | rice pulses spices tea dairy snacks honey
  Everyday | Play and School | toy notebook book`;

/** Where buyers find each vertical: its super category, and the category in it. */
export const categories = cellsOf(lines).map(([superCategory, category, verticals]) => ({
  superCategory,
  category,
  verticals: verticals.split(' '),
}));
