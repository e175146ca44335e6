import appConfig from '../../../app.config';
import {appLink, staticHost} from '../../addresses';
import {type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {offersIn} from './offers';

const site = `https://${appConfig.extra?.APP_HOST}/index.html#dashboard/promo/ov/listV2`;

/** The marketplace's big sales: one that runs, and one to get ready for. */
const pictures = {'Winter Store': 'winter-store', 'Republic Day Sale': 'republic-day'};

/** They last as long as their offers. */
export const sales = ({shop, origin}: SellerCall) =>
  Object.entries(pictures).flatMap(([tag, picture]) =>
    offersIn(shop, 'ELIGIBLE', tag)
      .slice(0, 1)
      .map(({start, end}) => ({
        img: `${staticHost(origin)}/sales/${picture}.png`,
        ctaLabel: 'See offers',
        ctaAction: appLink(`promotions?tagName=${encodeURIComponent(tag)}`),
        saleStartTime: start.unix(),
        saleEndTime: end.unix(),
      })),
  );

/** What is offered to some groups of shops only. */
export const cohortOffers = (shop: Shop) => ({
  'GOLD-SELLERS': offersIn(shop, 'ELIGIBLE')
    .slice(0, 2)
    .map(({title, offerId}) => ({
      OfferTitle: title,
      OfferCallout: 'For gold sellers',
      ctaAction: `${site}?offerId=${offerId.replaceAll(':', '-')}`,
    })),
});
