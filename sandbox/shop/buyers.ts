import {cellsOf} from '../table';

export interface Buyer {
  name: string;
  street: string;
  city: string;
  state: string;
  pin: string;
}

const lines = `
  Ravi Kulkarni | 14 Shivaji Path | Pune | Maharashtra | 411005
  Fatima Sheikh | 3 Station Road | Nagpur | Maharashtra | 440001
  Anitha Reddy | 27 Lake View Colony | Hyderabad | Telangana | 500034
  Joseph D’Souza | 8 Church Street | Margao | Goa | 403601
  Simran Kaur | 112 Model Town | Ludhiana | Punjab | 141002
  Lakshmi Narayanan | 5 North Mada Street, Mylapore | Chennai | Tamil Nadu | 600004
  Arjun Nair | Flat 3B, Marine Drive | Kochi | Kerala | 682031
  Debjani Mukherjee | 41 Lake Road | Kolkata | West Bengal | 700029
  Imran Qureshi | 19 Hazratganj | Lucknow | Uttar Pradesh | 226001
  Priya Sharma | C-204, Vaishali Nagar | Jaipur | Rajasthan | 302021
  Nilesh Patel | 7 Alkapuri Society | Vadodara | Gujarat | 390007
  Kavya Hegde | 88 Temple Road, Malleshwaram | Bengaluru | Karnataka | 560003
  Rohit Verma | 12 Arera Colony | Bhopal | Madhya Pradesh | 462016
  Meera Joshi | 6 Rajpur Road | Dehradun | Uttarakhand | 248001
  Bhaskar Gogoi | 33 Zoo Road | Guwahati | Assam | 781024`;

/** Who buys in the marketplace, and where the parcels go. */
export const buyers = cellsOf(lines).map(([name, street, city, state, pin]): Buyer => ({
  name,
  street,
  city,
  state,
  pin,
}));

export const addressOf = ({street, city, pin}: Buyer): string => `${street}, ${city} ${pin}`;
