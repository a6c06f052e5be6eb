/*
 * Shows one kind of notifications, page by page, and opens the one that is tapped. The paged list
 * holds the rows: loading fills them, and a tap changes its row there before the service hears of
 * it. Coming back to the tab may load the list anew, depending on how far it had grown.
 */
import {memo} from 'react';
import {fetchListNotifies, readNotification} from '@/api/chat/notifications';
import type {NotificationItem} from '@/api/chat/records';
import {PAGE_SIZE} from '@/api/paging';
import {EmptyList} from '@/components/elements/EmptyList';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {useTabOpened} from '@/navigation/hooks';
import {directNotify} from '@/navigation/routing/directNotify';
import {logEvent} from '@/platform/analytics';
import {NotifyListItem} from './NotifyListItem';

/** The notifications of one tab. */
export const NotifyList = memo(function NotifyList({type}: {type: string}) {
  const list = usePagedList({
    endsOn: 'emptyPage',
    load: ({offset, limit}) => fetchListNotifies({type, offset, limit}),
  });

  // What has come since shows when she looks again. Further down she finds the rows that she left.
  useTabOpened(() => {
    // With one page or less there is no place further down to lose. A longer list is left as it
    // is, so its newer notifications wait for another reload.
    if (list.items.length <= PAGE_SIZE) list.reload();
  }, APP_BOTTOM_TAB_INDEX.notification);

  function open({id, type, group, read, object, data}: NotificationItem) {
    logEvent('notif_item_click', {id});
    // The row is marked locally first, so its tint goes without waiting for the service. A failed
    // request is ignored, and the row stays marked in this list.
    if (read !== 1) {
      list.update(id, {read: 1});
      readNotification(id, group ?? 0).catch(() => {});
    }
    directNotify(object?.id ?? 0, type ?? 0, group ?? 0, data ?? {});
  }

  return (
    <PagedList
      list={list}
      renderItem={({item}) => <NotifyListItem notification={item} onPress={() => open(item)} />}
      maintainVisibleContentPosition={{disabled: true}}
      empty={<EmptyList label="Bạn chưa có thông báo nào!" />}
    />
  );
});
