import {badgeCheck} from '@/ui/icons/drawings/badgeCheck';
import {box} from '@/ui/icons/drawings/box';
import {certificate} from '@/ui/icons/drawings/certificate';
import {clipboardBack} from '@/ui/icons/drawings/clipboardBack';
import {gift} from '@/ui/icons/drawings/gift';
import {handshake} from '@/ui/icons/drawings/handshake';
import {house} from '@/ui/icons/drawings/house';
import {listInFrame} from '@/ui/icons/drawings/listInFrame';
import {logout} from '@/ui/icons/drawings/logout';
import {map} from '@/ui/icons/drawings/map';
import {megaphone} from '@/ui/icons/drawings/megaphone';
import {partyPopper} from '@/ui/icons/drawings/partyPopper';
import {penInSpeechBubble} from '@/ui/icons/drawings/penInSpeechBubble';
import {questionCircle} from '@/ui/icons/drawings/questionCircle';
import {receipt} from '@/ui/icons/drawings/receipt';
import {roundTag} from '@/ui/icons/drawings/roundTag';
import {shield} from '@/ui/icons/drawings/shield';
import {sparkline} from '@/ui/icons/drawings/sparkline';
import {speechBubble} from '@/ui/icons/drawings/speechBubble';
import {swatches} from '@/ui/icons/drawings/swatches';
import {tag} from '@/ui/icons/drawings/tag';
import {trendingUp} from '@/ui/icons/drawings/trendingUp';
import {trophy} from '@/ui/icons/drawings/trophy';
import {twoSpeechBubbles} from '@/ui/icons/drawings/twoSpeechBubbles';
import {wallet} from '@/ui/icons/drawings/wallet';
import {warehouse} from '@/ui/icons/drawings/warehouse';

/** Drawings of the drawer's items, by id. */
export const itemIcons: Readonly<Record<string, string | undefined>> = {
  Homepage: house,
  SalesMap: map,
  Galvora: partyPopper,
  Gamification: trophy,
  Listings: listInFrame,
  BrivoInsights: sparkline,
  CustomerFeedbackInsights: penInSpeechBubble,
  BrandApproval: badgeCheck,
  Orders: box,
  SmartOrders: warehouse,
  Returns: clipboardBack,
  Payments: wallet,
  Growth: trendingUp,
  GrowthPlans: certificate,
  PriceRecommendations: tag,
  SellerPalvaro: handshake,
  Promotions: roundTag,
  AttributeInsights: swatches,
  PLA: megaphone,
  BuyerQns: twoSpeechBubbles,
  Support: questionCircle,
  TVG: shield,
  Feedback: speechBubble,
  Rewards: gift,
  ServiceTxn: receipt,
  Logout: logout,
};
