import dayjs from 'dayjs';
import {type Area} from '../../area';
import {pageOf} from '../../paging';
import {buyers} from '../../shop/buyers';
import {highlightsOf} from '../../shop/highlights';
import {pictureAddress} from '../../shop/pictures';
import {counted, dayText} from '../../texts';

const texts = [
  ['Worth the price', 'Looks as in the pictures, and came a day early.'],
  ['Good', 'My mother uses it every day.'],
  ['Smaller than I thought', 'Please show it beside a hand.'],
  ['Came with a scratch', 'Works well, but the box was dented.'],
  ['Will buy again', 'The third one that I have bought here.'],
];

const REVIEWS = 23;

export const reviews: Area = {
  sellerRoutes: {
    'GET /metrics/widget/PRODUCT_REVIEW'({shop, origin, query: {page_id = '0', page_size}}) {
      const {sold} = highlightsOf(shop);
      const all = Array.from({length: sold.length ? REVIEWS : 0}, (_, index) => {
        const {product} = sold[index % sold.length];
        const [title, text] = texts[index % texts.length];
        const writtenOn = dayText(dayjs().subtract(index + 1, 'day'));
        return {
          title: product.title,
          image_url: pictureAddress(product, origin),
          sub_title: `${buyers[index % buyers.length].name}, ${writtenOn}`,
          primary_callout: title,
          secondary_callout: text,
        };
      });
      const {rows, hasMore} = pageOf(all, Number(page_id) + 1, page_size);
      return {
        title: 'What buyers say',
        sub_title: `${counted(all.length, 'review')} in the last month`,
        reviews: {
          cards: rows,
          next_page_id: Number(page_id) + 1,
          has_more: hasMore,
          total_count: all.length,
        },
      };
    },
  },
};
