/*
 * Puts together the addresses of shared pictures in the `images` folder of the static host. They
 * are built while the module loads, so `STATIC_HOST` has to be known by the first import, and a
 * later change of it doesn't reach the table. The tier pictures lie in a map of their own, where
 * each tier has a badge under its name and a feather under the name with `_feather`.
 */
import {envConfig} from '@/runtime/config';

/**
 * Adds the slash itself, so a host that ends in one would give two. `tiers/wood.svg` becomes the
 * host followed by `/images/tiers/wood.svg`. The name is neither checked nor encoded: a misspelt
 * one shows only when the picture is loaded.
 */
const image = (file: string) => `${envConfig.STATIC_HOST}/images/${file}`;

/** The pictures that several screens show. */
export const RemoteImages = {
  LOGO: image('logo.png'),
  ORVANTA_STORE: image('orvanta-store.png'),
  CALCULATOR: image('calculator.png'),
  SURELANE: image('surelane.png'),
  SIZE_CHART: image('size-chart.png'),
  SURELANE_LOST: image('surelane-lost.png'),
  SURELANE_ELIGIBLE: image('surelane-eligible.png'),
  SURELANE_INELIGIBLE: image('surelane-ineligible.png'),
  SURELANE_ADDED: image('surelane-added.png'),
  BRAND_APPROVAL: image('brand-approval.png'),
  LISTINGS_NAV: image('listings-nav.png'),
  SEARCH: image('search.png'),
  LISTINGS_SMALL: image('listings-small.png'),
  EMPTY_CONTENT: image('empty-content.png'),
  RSS_FEED: image('rss_feed.png'),
  BUYER_CHAT: image('buyer-chat.png'),
  GMAIL_LOGO: image('gmail-logo.png'),
  WALLET_TOPUP_SUCCESS: image('wallet-topup-success.png'),
  OV_SELLER_LOGO_SMALL: image('ov-seller-logo-small.png'),
  KINNABO_LOGO_SMALL: image('kinnabo-logo-small.png'),
  LOYVIA_LOST: image('loyvia-lost.png'),
  LOYVIA_ELIGIBLE: image('loyvia-eligible.png'),
  LOYVIA_INELIGIBLE: image('loyvia-ineligible.png'),
  LOYVIA_ADDED: image('loyvia-added.png'),
  FEEDBACK_SENT: image('feedback-sent.png'),
  RETURNS_ARRIVING: image('GroupIcon.png'),
  CIRCULAR_PLAY_BTN: image('circular-play-btn.svg'),
  /** The badge of each seller tier, and its feather. */
  ZORBEL_TIER: {
    wood: image('tiers/wood.svg'),
    bronze: image('tiers/bronze.svg'),
    silver: image('tiers/silver.svg'),
    gold: image('tiers/gold.svg'),
    platinum: image('tiers/platinum.svg'),
    diamond: image('tiers/diamond.svg'),
    wood_feather: image('tiers/wood-feather.svg'),
    bronze_feather: image('tiers/bronze-feather.svg'),
    silver_feather: image('tiers/silver-feather.svg'),
    gold_feather: image('tiers/gold-feather.svg'),
    platinum_feather: image('tiers/platinum-feather.svg'),
    diamond_feather: image('tiers/diamond-feather.svg'),
  },
};
