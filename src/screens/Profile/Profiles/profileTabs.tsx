// The lists under the header of a user's profile: her posts and, of a shop, its products.
import {useMemo} from 'react';
import {useDispatch} from 'react-redux';
import type {UserProfileRecord} from '@/api/profiles/records';
import type {ProductRecord} from '@/api/shop/records';
import {useCollapsingList} from '@/components/lists/CollapsingHeader';
import {usePagedList} from '@/components/lists/usePagedList';
import {ProductGrid} from '@/components/products/ProductGrid';
import {NO_TRAITS} from '@/components/products/selection';
import {askWorker} from '@/store/askWorker';
import {getListUserProducts} from '@/store/profiles/actions';
import {endOf, ProfilePosts, useUserPosts} from './ProfilePosts';

const PAGE_SIZE = 12;

export type Activity = 'glide' | 'refresh';

type TabListProps = {
  user: UserProfileRecord;
  /** The title of the tab. */
  displayName: string;
  /** Hears when the list begins and ends to glide or to refresh. */
  onBusy: (activity: Activity, isBusy: boolean) => void;
};

function useTabList(refresh: () => Promise<void>, onBusy: TabListProps['onBusy']) {
  const frame = useCollapsingList(() => {
    onBusy('refresh', true);
    return refresh().then(() => onBusy('refresh', false));
  });
  return {
    ...frame,
    canRefresh: false,
    onMomentumScrollBegin: () => onBusy('glide', true),
    onMomentumScrollEnd: () => onBusy('glide', false),
  };
}

export function UserPosts({user, displayName, onBusy}: TabListProps) {
  const posts = useUserPosts({userId: user.id, pageSize: PAGE_SIZE});
  const listProps = useTabList(posts.refresh, onBusy);
  return (
    <ProfilePosts {...listProps} posts={posts} listName={user.name ?? ''} tabName={displayName} />
  );
}

export function UserProducts({user, displayName, onBusy}: TabListProps) {
  const dispatch = useDispatch();
  const products = usePagedList({
    pageSize: PAGE_SIZE,
    endsOn: 'emptyPage',
    load: ({offset, limit}) =>
      askWorker<ProductRecord[] | null>(callbacks =>
        dispatch(
          getListUserProducts.request({
            userId: user.id,
            sort: 'best-seller',
            offset,
            limit,
            ...callbacks,
          }),
        ),
      ),
  });
  const listProps = useTabList(products.refresh, onBusy);
  const traits = useMemo(() => ({...NO_TRAITS, tab_name: displayName}), [displayName]);
  return (
    <ProductGrid
      {...listProps}
      list={products}
      listName={user.name ?? ''}
      traits={traits}
      end={endOf(products.items, PAGE_SIZE)}
      emptyText="Chưa có sản phẩm nào!"
    />
  );
}
