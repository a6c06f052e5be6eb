// The running flash sale, or else the coming one.
import {useEffect, useLayoutEffect, useMemo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {withoutRepeats} from '@/api/paging';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useReloadAtEnd} from '@/components/hooks/useReloadAtEnd';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {ProductGrid} from '@/components/products/ProductGrid';
import {FlashSaleCountDown} from '@/components/products/parts/FlashSaleCountDown';
import {NO_TRAITS} from '@/components/products/selection';
import {FIREBASE_LOG_EVENT, HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import type {RootState} from '@/store';
import {
  loadFlashSaleData,
  loadMoreFlashSaleData,
  refreshFlashSaleData,
  SALE_TYPE,
} from '@/store/shop/actions';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {BannerItem} from '../widgets/BannerItem';

const EMPTY = 'Không có sản phẩm nào trong flash sale này!';
const RUNNING_CLOCK = {label: 'KẾT THÚC SAU'};
const COMING_CLOCK = {
  label: 'BẮT ĐẦU SAU',
  headerColors: ['#6B778C', '#C6C6C6'] as const,
};

/**
 * Shows whatever sale the store holds: a spinner while it loads, a placeholder when its times are
 * missing, otherwise the product grid under a countdown.
 */
export function FlashSaleDetail({isCallData}: ScreenProps<typeof Screens.FlashSale>) {
  const dispatch = useDispatch();
  const sale = useSelector((state: RootState) => state.flashSale);
  const {data, type, banner, name} = sale;
  // Repeated products are dropped for display only; data keeps them, and its length is what
  // loadMore passes on.
  const items = useMemo(() => withoutRepeats(data), [data]);
  const isRunning = type === SALE_TYPE.running;
  // A running sale counts down to its end, a coming one to its start. The clock and the reload
  // hook share this moment.
  const deadline = Number(isRunning ? sale.endTime : sale.startTime);
  const load = () => dispatch(loadFlashSaleData());
  const onTimeOut = useReloadAtEnd(deadline, load);

  // The sale of an earlier visit must not show for a frame.
  useLayoutEffect(() => {
    // Without isCallData nothing is loaded here, and the sale already in the store is shown.
    if (isCallData) dispatch(loadFlashSaleData());
  }, [isCallData, dispatch]);
  useViewEvent(sale.isLoading);

  if (sale.isLoading) return <ProgressBar style={styles.loading} />;
  // Both times are needed to draw the clock, so a sale lacking either counts as none; the failure
  // flag then decides between a retry and the empty notice.
  if (!sale.startTime || !sale.endTime) {
    return sale.hasFailed ? (
      <LoadFailed onRetry={load} />
    ) : (
      <EmptyList type="product" label={EMPTY} />
    );
  }

  function loadMore() {
    // The list can reach its end again while a page is on its way; these checks prevent a second
    // request and any after the last page. The type goes along so that the next page belongs to
    // the same kind of sale.
    if (!sale.noMoreData && !sale.isLoadMore) dispatch(loadMoreFlashSaleData(data.length, type));
  }
  return (
    <ProductGrid
      list={{
        items,
        isLoading: false,
        isRefreshing: sale.isRefresh,
        isLoadingMore: sale.isLoadMore,
        hasFailed: sale.hasFailed && !sale.noMoreData,
        hasEnded: sale.noMoreData,
        // The grid expects a promise, but this one resolves at once; the spinner follows isRefresh
        // from the store.
        refresh: async () => void dispatch(refreshFlashSaleData()),
        loadMore,
        retry: loadMore,
      }}
      listName={HOME_EC_BOX_NAME.flashSales}
      withPromotions={isRunning}
      emptyText={EMPTY}
      canRefresh
      onEndReachedThreshold={0.1}
      ListHeaderComponent={
        <View style={styles.header}>
          {isLink(banner) && (
            <BannerItem
              disabled
              data={{name, image: banner}}
              analyticsTraits={NO_TRAITS}
              bannerStyle={styles.banner}
            />
          )}
          <FlashSaleCountDown
            {...(isRunning ? RUNNING_CLOCK : COMING_CLOCK)}
            endTime={deadline}
            onCallBackEndTime={onTimeOut}
          />
        </View>
      }
    />
  );
}

/** Names the sale that this opening shows, once its first load has ended. */
function useViewEvent(isLoading: boolean) {
  // The effect reads the store itself, because the layout effect may have started a load after
  // this render took its isLoading. Relying on the argument alone could report the sale of an
  // earlier visit.
  const store = useStore<RootState>();
  // Limits the event to one for each mounting, so later reloads and refreshes aren't reported.
  const isSent = useRef(false);
  useEffect(() => {
    const sale = store.getState().flashSale;
    if (isSent.current || isLoading || sale.isLoading) return;
    isSent.current = true;
    logUserInfo(FIREBASE_LOG_EVENT.flashSalePageView, {
      flash_sale_id: sale.id,
      flash_sale_name: sale.name,
    });
  }, [isLoading, store]);
}

/**
 * The banner leaves 8 on either side and is half as high as it is wide.
 */
const styles = StyleSheet.create({
  loading: {height: 100},
  header: {gap: 8, paddingVertical: 8},
  banner: {alignSelf: 'center', width: Dimens.width - 16, height: (Dimens.width - 16) / 2},
});
