import {useEffect, useRef} from 'react';
import {openURL} from '@/runtime/links';
import {listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {getSessionNumber} from '@/runtime/storage';
import {showToast} from '@/ui/overlays';
import {
  fetchNotifications,
  type InboxNotification,
  type InboxPage,
  markAllRead,
  PAGE_SIZE,
} from './requests';
import {targets, tracker} from './targets';

const concatenator = listMapConcatenator({
  getList: ({notifications}: InboxPage) => notifications,
  getItemId: ({notification_id}) => notification_id,
  getData: ({count}) => count,
  pageSize: PAGE_SIZE,
});

/** When the seller leaves, all is read that was there when the inbox opened, and nothing newer. */
function useReadMark(newestId?: string) {
  const newestAtOpening = useRef<string>(undefined);
  useEffect(() => {
    newestAtOpening.current ??= newestId;
  }, [newestId]);
  useEffect(() => {
    const session = getSessionNumber();
    return () => {
      // A logout closes the inbox, too, and leaves nobody who may mark anything.
      const isOver = getSessionNumber() !== session;
      if (newestAtOpening.current && !isOver) void markAllRead(newestAtOpening.current);
    };
  }, []);
}

function open({action_link, backup_message}: InboxNotification) {
  if (action_link) openURL(action_link);
  else if (backup_message) showToast(backup_message);
  tracker.target(targets.NOTIFICATION_CARD).click();
}

export function useInbox() {
  const inbox = usePaginationReq(fetchNotifications, {
    concatenator,
    getPageId: ({notifications}) => notifications?.at(-1)?.notification_id,
  });
  const list = inbox.request.data;
  useReadMark(list?.order[0]);
  return {inbox, count: list?.data ?? 0, open};
}
