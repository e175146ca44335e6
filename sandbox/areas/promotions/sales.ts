import dayjs from 'dayjs';
import appConfig from '../../../app.config';
import {staticHost} from '../../addresses';
import {type Shop} from '../../market';
import {republicDaySale} from '../../shop/calendar';
import {offersIn} from './offers';

const site = `https://${appConfig.extra?.APP_HOST}/index.html#dashboard/promo/ov/listV2`;

/** The marketplace's big days: one that ends tonight, and one to get ready for. */
export const sales = (origin: string) => [
  {
    img: `${staticHost(origin)}/sales/deal-days.png`,
    ctaLabel: 'Join now',
    ctaAction: site,
    saleStartTime: dayjs().subtract(2, 'day').unix(),
    saleEndTime: dayjs().add(7, 'hour').unix(),
  },
  {
    img: `${staticHost(origin)}/sales/republic-day.png`,
    ctaLabel: 'See offers',
    ctaAction: site,
    saleStartTime: republicDaySale().start.unix(),
    saleEndTime: republicDaySale().end.unix(),
  },
];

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
