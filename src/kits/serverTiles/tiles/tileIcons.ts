import {chevronDown} from '@/ui/icons/drawings/chevronDown';
import {chevronRight} from '@/ui/icons/drawings/chevronRight';
import {chevronUp} from '@/ui/icons/drawings/chevronUp';
import {clipboardCheck} from '@/ui/icons/drawings/clipboardCheck';
import {exclamationCircle} from '@/ui/icons/drawings/exclamationCircle';
import {flame} from '@/ui/icons/drawings/flame';
import {handshake} from '@/ui/icons/drawings/handshake';
import {headset} from '@/ui/icons/drawings/headset';
import {list} from '@/ui/icons/drawings/list';
import {logout} from '@/ui/icons/drawings/logout';
import {person} from '@/ui/icons/drawings/person';
import {personWithGear} from '@/ui/icons/drawings/personWithGear';
import {questionCircle} from '@/ui/icons/drawings/questionCircle';
import {rocket} from '@/ui/icons/drawings/rocket';
import {rupee} from '@/ui/icons/drawings/rupee';
import {rupeeExchange} from '@/ui/icons/drawings/rupeeExchange';
import {shield} from '@/ui/icons/drawings/shield';
import {speechBubble} from '@/ui/icons/drawings/speechBubble';
import {star} from '@/ui/icons/drawings/star';
import {tag} from '@/ui/icons/drawings/tag';
import {trendingUp} from '@/ui/icons/drawings/trendingUp';
import {trophy} from '@/ui/icons/drawings/trophy';
import {volumeUp} from '@/ui/icons/drawings/volumeUp';
import {wallet} from '@/ui/icons/drawings/wallet';

/** Drawings of the icons that the server knows by name. */
export const tileIcons: Readonly<Record<string, string | undefined>> = {
  currencyRupee: rupee,
  support: headset,
  shield,
  help: questionCircle,
  profile: person,
  businessSetting: personWithGear,
  rocketLaunch: rocket,
  handshake,
  list,
  feedback: speechBubble,
  volumeUp,
  trophy,
  shoppingMode: tag,
  financeMode: trendingUp,
  localFireDepartment: flame,
  star,
  selectedCurrencyRupeeIcon: rupeeExchange,
  logout,
  chevronRight,
  wallet,
  chevronUp,
  chevronDown,
  orderApprove: clipboardCheck,
  error: exclamationCircle,
};
