import {Refusal} from '../../api';
import {type Area, File, type SellerCall} from '../../area';
import {dashboardOrigin} from '../../addresses';
import {type Market, remember} from '../../market';

const photosOf = remember((_market: Market): File[] => []);

/** The file among the parts of the form that was sent. */
function fileIn({bytes = new Uint8Array(), text}: SellerCall): File {
  const form = Buffer.from(bytes);
  const [boundary] = text.split('\r\n', 1);
  const head = form.indexOf('name="file"');
  const start = form.indexOf('\r\n\r\n', head) + 4;
  const [, type = 'image/jpeg'] = /content-type: (image\/\w+)/i.exec(text) ?? [];
  return new File(type, form.subarray(start, form.indexOf(`\r\n${boundary}`, start)));
}

/** The photos that sellers take of their products. */
export const photos: Area = {
  sellerRoutes: {
    'POST /listings/product-image'(call: SellerCall) {
      const kept = photosOf(call.market);
      kept.push(fileIn(call));
      return {url: `${dashboardOrigin(call.origin)}/photos/${kept.length}`};
    },
  },
  publicRoutes: {
    'GET /dashboard/photos/:number'({market, params}) {
      const photo = photosOf(market)[Number(params.number) - 1];
      if (!photo) throw new Refusal(404, {message: 'There is no such photo'});
      return photo;
    },
  },
};
