/*
 * Shows the catalogue page by page, with category chips above the courses. Store actions fetch the
 * first page, a refresh or a further page, told apart by two flags, and the results come back
 * through the selector. The filter hook stands between the store and the list: it gets the loaded
 * courses and returns the chips, the selected one and the rows to draw.
 */
import {useEffect} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {RootState} from '@/store';
import {getCourseCategoryProduct} from '@/store/courses/catalogue';
import {Colors, Typography} from '@/theme';
import {CourseSuggestItemV2} from './CourseSuggestItemV2';
import {useCatalogueFilter} from './useCatalogueFilter';

/**
 * Taken out once at module level, it stays the same function, so the effect below depends on the
 * dispatcher alone.
 */
const {request} = getCourseCategoryProduct;

/** The catalogue of courses, by category. */
export function CourseSuggestListV2() {
  const dispatch = useDispatch();
  const {isLoading, isRefresh, isLoadMore, noMoreData, hasFailed, courseCategoryProducts} =
    useSelector((state: RootState) => state.courseCategoryProduct);
  const {filters, selectedId, press, rows} = useCatalogueFilter(courseCategoryProducts);
  // Both flags are false for the first load, which sets it apart from a refresh and from a further
  // page.
  useEffect(() => {
    dispatch(request({isRefresh: false, isLoadMore: false}));
  }, [dispatch]);

  // Only this flag replaces the whole screen. A refresh and a further page have flags of their
  // own, and the list stays visible meanwhile.
  if (isLoading) return <ProgressBar size={36} />;

  // Serves both the pull and the retry after a failure. A call while a refresh runs does nothing.
  function refresh() {
    if (!isRefresh) dispatch(request({isRefresh: true, isLoadMore: false}));
  }
  // The list can report its end more than once, starting half a screen before it. While a page is
  // on its way, a refresh runs or there is no more data, these reports are dropped, so the same
  // page is not asked for twice.
  function loadMore() {
    if (!isRefresh && !isLoadMore && !noMoreData)
      dispatch(request({isRefresh: false, isLoadMore: true}));
  }

  // An element and not a component: a component defined inside this function would be a new type
  // on each render, and React would mount the chips afresh each time.
  const header = (
    <View style={styles.header}>
      <Text role="heading" style={styles.heading}>
        Chọn danh mục
      </Text>
      <View style={styles.chips}>
        {filters.map(filter => {
          // One value drives both the look of the chip and what screen readers are told.
          const isSelected = filter.cateId === selectedId;
          return (
            <Touchable
              key={filter.cateId}
              aria-pressed={isSelected}
              onPress={() => press(filter)}
              style={[styles.chip, isSelected && styles.selectedChip]}
            >
              <Text style={[styles.chipLabel, isSelected && styles.selectedLabel]}>
                {filter.title}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Text role="heading" style={styles.heading}>
        Danh sách khóa học
      </Text>
    </View>
  );

  // The retry needs the whole catalogue to be empty. When courses are loaded but the chosen
  // category has none, the rows are empty too, and the plain message appears.
  return (
    <FlatList
      data={rows}
      keyExtractor={row => String(row.productId)}
      renderItem={({item}) => <CourseSuggestItemV2 data={item} />}
      ListHeaderComponent={header}
      ListFooterComponent={<ProgressBar loading={isLoadMore} style={styles.footer} />}
      ListEmptyComponent={
        hasFailed && courseCategoryProducts.length === 0 ? (
          <LoadFailed onRetry={refresh} />
        ) : (
          <EmptyList type="product" label="Không có khoá học nào được gợi ý cho bạn!" />
        )
      }
      refreshControl={<PullToRefresh refreshing={isRefresh} onRefresh={refresh} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      updateCellsBatchingPeriod={20}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The chip's radius is half its height, which gives round ends, and chips that do not fit move to
 * the next line.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 16},
  header: {gap: 12, padding: 16, paddingBottom: 12},
  heading: {...Typography['16b'], color: Colors.ink900},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: Colors.black200,
  },
  selectedChip: {backgroundColor: Colors.primaryB300},
  chipLabel: {...Typography['14r'], color: Colors.ink900},
  selectedLabel: {color: Colors.white500},
  footer: {height: 60},
});
