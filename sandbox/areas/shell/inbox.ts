import {appLink, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';
import {pageFrom} from '../../paging';
import {momentText} from '../../texts';
import {noticesOf} from './notices';

const inboxOf = remember((shop: Shop) => {
  const newestFirst = noticesOf(shop).toSorted(([one], [other]) => other.diff(one));
  return newestFirst.map(([createdAt, icon, title, text, path], index) => ({
    notification_id: String(9000 - index),
    notification_type: icon.toUpperCase(),
    notification_title: title,
    notification_text: text,
    image_url: icon,
    backup_message: path ? '' : text,
    analytics_label: icon,
    created_at: createdAt.valueOf(),
    created_at_display: momentText(createdAt),
    notification_status: 'OPEN',
    notification_read: false,
    action_id: null,
    action_type: path ? 'LINK' : 'NONE',
    action_taken: false,
    action_url: null,
    action_link: path && appLink(path),
    campaign_id: null,
  }));
});

export const inbox: Area = {
  sellerRoutes: {
    'GET /notification'({shop, query, origin}) {
      const all = inboxOf(shop);
      const start = all.findIndex(({notification_id}) => notification_id === query.below) + 1;
      const {rows} = pageFrom(all, start, query.batch_size);
      return {
        count: all.length,
        total: all.length,
        notifications: rows.map(notice => ({
          ...notice,
          image_url: `${staticHost(origin)}/notices/${notice.image_url}.svg`,
        })),
      };
    },

    'POST /notification/update/mark_all_read'({
      shop,
      body,
    }: SellerCall<{belowNotification: string}>) {
      for (const notice of inboxOf(shop)) {
        if (Number(notice.notification_id) <= Number(body.belowNotification)) {
          notice.notification_read = true;
        }
      }
    },
  },
};
