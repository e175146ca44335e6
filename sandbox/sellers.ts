import {type SellerProfile} from '@/runtime/stores';
import {type Department} from './shop/catalogue';

export interface DemoSeller {
  /** What the seller types to log in. */
  accountName: string;
  /** What is special about this account. */
  about: string;
  hasPassword: boolean;
  asksForOneTimePassword: boolean;
  profile: SellerProfile;
  /** Feature flags that differ from those of the other sellers. */
  flags: Record<string, boolean>;
  sells: Department[];
  /** Makes the figures of this shop other than those of the next one. */
  seed: number;
}

export const DEMO_PASSWORD = 'Seller@1';
export const DEMO_ONE_TIME_PASSWORD = '123456';

interface Sample {
  accountName: string;
  about: string;
  shopName: string;
  id: string;
  phone: string;
  tier: string;
  sells: Department[];
  context?: string;
  state?: string;
  isSmart?: boolean;
  /** May move listings into the programme for products of assured quality. */
  hasQualityProgramme?: boolean;
  hasPassword?: boolean;
  asksForOneTimePassword?: boolean;
  flags?: Record<string, boolean>;
}

const samples: Sample[] = [
  {
    accountName: 'demo',
    about: 'no one-time password',
    shopName: 'Asha Traders',
    id: 'S1',
    phone: '9845011221',
    tier: 'gold',
    sells: ['kitchen', 'electronics', 'fashion', 'home', 'health'],
    hasQualityProgramme: true,
  },
  {
    accountName: '9876543210',
    about: 'asks for the one-time password 123456',
    shopName: 'Meenakshi Silks',
    id: 'S2',
    phone: '9876543210',
    tier: 'silver',
    sells: ['fashion'],
    asksForOneTimePassword: true,
    flags: {enableAdIdPolicyDrawer: true},
  },
  {
    accountName: 'new@shop.test',
    about: 'has no password yet',
    shopName: 'Nayi Dukaan',
    id: 'S3',
    phone: '9900112233',
    tier: 'wood',
    sells: ['play'],
    hasPassword: false,
  },
  {
    accountName: 'smart',
    about: 'in the warehouse programme',
    shopName: 'Gupta Electronics',
    id: 'S4',
    phone: '9811098110',
    tier: 'platinum',
    sells: ['electronics'],
    isSmart: true,
  },
  {
    accountName: 'drawer',
    about: 'drawer navigation',
    shopName: 'Kaveri Home Needs',
    id: 'S5',
    phone: '9740097400',
    tier: 'bronze',
    sells: ['kitchen', 'home'],
    flags: {enableBottomNavigation: false},
  },
  {
    accountName: 'hyper',
    about: 'hyperlocal',
    shopName: 'Daily Fresh Koramangala',
    id: 'S6',
    phone: '9686096860',
    tier: 'bronze',
    sells: ['grocery'],
    context: 'HYPERLOCAL',
    flags: {enableBottomNavigation: false},
  },
  {
    accountName: 'onboarding',
    about: 'about to open the shop',
    shopName: 'Rangoli Crafts',
    id: 'S7',
    phone: '9531095310',
    tier: 'wood',
    sells: ['home'],
    state: 'ONBOARDING',
  },
  {
    accountName: 'payout',
    about: 'sets prices by what they bring in',
    shopName: 'Noor Boutique',
    id: 'S8',
    phone: '9448094480',
    tier: 'silver',
    sells: ['fashion', 'home'],
    flags: {enableReverseAPIChanges: true},
  },
];

export const demoSellers: DemoSeller[] = samples.map((sample, seed) => {
  const email = `${sample.shopName.split(' ')[0].toLowerCase()}@shop.test`;
  return {
    accountName: sample.accountName,
    about: sample.about,
    hasPassword: sample.hasPassword ?? true,
    asksForOneTimePassword: sample.asksForOneTimePassword ?? false,
    flags: sample.flags ?? {},
    sells: sample.sells,
    seed,
    profile: {
      seller_id: sample.id,
      seller_age: 420,
      zorbel_tier_v2: {tier: sample.tier},
      profile: {
        display_name: sample.shopName,
        email_id: email,
        marketplace_domain: 'ORVANTA',
        marketplace_context: sample.context ?? 'RETAIL',
      },
      metadata: {instance_list: sample.isSmart ? [{key: 'OFS_LITE_SELLER', value: true}] : []},
      capabilities: sample.hasQualityProgramme
        ? [{capability_id: 'CAP_SELLER_SURELANE', capability_status: 'ACTIVE'}]
        : [],
      contacts: [{mobile_number: sample.phone, email_id: email}],
      state_details: {state: sample.state ?? 'LIVE'},
    },
  };
});
