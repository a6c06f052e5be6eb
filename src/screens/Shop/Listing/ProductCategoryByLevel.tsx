// The page of a category of any level.
import {useEffect, useMemo} from 'react';
import {logUserInfo} from '@/analytics/events';
import {type Id, listOf} from '@/api/records';
import type {Banner, Category} from '@/api/shop/catalogueRecords';
import {useCategoryInformation} from '@/api/shop/queries';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {isNullOrEmpty} from '@/utils/validators';
import {CategoryHeaderLevelOne} from './CategoryHeaderLevelOne';
import {SortedProducts} from './SortedProducts';

export function ProductCategoryByLevel({cateId}: ScreenProps<typeof Screens.ProductCateByLevel>) {
  const {data, isLoading, isError, refetch} = useCategoryInformation(cateId);
  if (isLoading) return <ProgressBar />;
  if (!data && isError) return <LoadFailed onRetry={() => refetch()} />;
  if (!data?.cateInfo || isNullOrEmpty(data.cateInfo)) {
    return <EmptyList type="product" label="Nothing here!" />;
  }
  return <CategoryLevelOne cateId={cateId} category={data.cateInfo} banners={data.banners} />;
}

type CategoryLevelOneProps = {cateId: Id; category: Category; banners: Banner[] | null};

function CategoryLevelOne({cateId, category, banners}: CategoryLevelOneProps) {
  useEffect(() => {
    logUserInfo(FIREBASE_LOG_EVENT.viewItemList, {item_category: String(cateId)});
  }, [cateId]);
  const listing = useMemo(
    () => ({type: 'category' as const, data: {categoryId: cateId}}),
    [cateId],
  );
  const children = listOf(category.children);
  return (
    <SortedProducts
      listing={listing}
      listId={Number(cateId)}
      listName={`ProductCat:${cateId}:${category.name ?? ''}`}
      header={
        children.length > 0 && (
          <CategoryHeaderLevelOne cateId={cateId} data={children} banners={listOf(banners)} />
        )
      }
      pullThreshold={60}
      overscrollLimit={120}
    />
  );
}
