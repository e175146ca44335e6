import {dayText} from '../../texts';
import {type Offer, statusOf} from './offers';

/** An offer as the app gets it, in lists and by itself. */
export const recordOf = (offer: Offer) => ({
  offerId: offer.offerId,
  sellerOfferTitle: offer.title,
  offerTitle: offer.title,
  discountType: offer.kind.discountType,
  offerStatus: statusOf(offer),
  participationStatus: offer.participation,
  startDate: offer.start.valueOf(),
  endDate: offer.end.valueOf(),
  promotionLabel: offer.label,
  valueToBuyer: {
    hurdleOn: offer.kind.hurdleOn,
    tiers: [{hurdle: offer.kind.hurdle, giveAway: offer.kind.giveAway}],
  },
  optedOutTime: offer.optedOutAt?.valueOf(),
  listingCount: offer.listingCount,
  forbiddenActions: offer.isBinding ? ['OPT_OUT'] : [],
  isReOptinEligible: offer.isReOptinEligible,
});

export const termsOf = ({offerId, title, start, end}: Offer) => ({
  id: `tnc-${offerId}`,
  tnc: `<h3>${title}</h3>
    <p>The offer runs from <b>${dayText(start)}</b> to <b>${dayText(end)}</b>.</p>
    <ul>
      <li>The discount is paid by the seller and taken off the settlement of each order.</li>
      <li>New listings of the same kind join the offer by themselves.</li>
      <li>Orders placed before you opt out keep their discount.</li>
    </ul>`,
});
