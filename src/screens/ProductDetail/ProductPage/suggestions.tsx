// The products with which the page ends: a row of similar ones, and an endless grid.
import type {FlashListRef} from '@shopify/flash-list';
import {
  createContext,
  memo,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {type SharedValue, useAnimatedRef, useScrollOffset} from 'react-native-reanimated';
import type {Id} from '@/api/records';
import {suggestedProductsQuery, useProductsByCategory} from '@/api/shop/productQueries';
import type {ProductRecord} from '@/api/shop/records';
import {Afterwards} from '@/components/elements/Afterwards';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {UnhurriedScrollView} from '@/components/lists/UnhurriedScrollView';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {BoxHeader} from '@/components/products/BoxHeader';
import {MEDIUM_CARD} from '@/components/products/cardSizes';
import {ProductGrid} from '@/components/products/ProductGrid';
import {ProductRow} from '@/components/products/ProductRow';
import {NO_TRAITS} from '@/components/products/selection';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {type Engaging, section} from './section';

type OfProduct = Engaging & {productId: Id; productName?: string | null};

/**
 * The box name is both the visible heading and part of the traits passed along with the products.
 */
const SIMILAR = {...NO_TRAITS, box_name: 'Sản phẩm tương tự'};
const SUGGESTED = {...NO_TRAITS, box_name: 'CÓ THỂ BẠN CŨNG THÍCH'};
/**
 * One shared array, so an absent result keeps the same reference and does not invalidate memoized
 * values on each render.
 */
const NONE: ProductRecord[] = [];

/** Cards cost much to draw and lie far below: they wait until the end of the page is near. */
const IsEndNear = createContext(true);
/**
 * Measured from the top of the visible part, so it includes the window itself: in a window 800
 * high, cards appear once less than 2000 remains, that is 1200 below the lower edge.
 */
const NEAR_IN_WINDOWS = 2.5;

/**
 * The name is cut to 50 characters and then trimmed, in case the cut falls after a space. Product
 * 7 without a name gives "Product:7:".
 */
const listNameOf = (id: Id, name?: string | null) =>
  `Product:${id}:${(name ?? '').slice(0, 50).trim()}`;

export const SameCategoryProducts = memo(function SameCategoryProducts({
  productId,
  productName,
  category,
  logEngagementEvent,
}: OfProduct & Pick<ProductRecord, 'category'>) {
  // The query does not depend on isShown: only the drawing of the cards waits, so the data may be
  // there by the time the user comes near.
  const {data = NONE, isLoading} = useProductsByCategory(productId, category?.id);
  const isShown = useContext(IsEndNear);
  const others = useMemo(() => data.filter(one => one && one.id !== productId), [data, productId]);
  const report = useCallback(
    () => logEngagementEvent('Click view more products in cate'),
    [logEngagementEvent],
  );
  // During loading the section keeps its heading and a bar in the row's place.
  if (!isLoading && data.length === 0) return null;

  function showAll() {
    report();
    const title = category?.name ?? '';
    openTitled(Screens.ProductCateByLevel, title, {title, cateId: category?.id ?? 0});
  }

  return (
    <View style={section.box}>
      <BoxHeader label={SIMILAR.box_name} onPress={showAll} />
      {isLoading || !isShown ? (
        <ProgressBar style={styles.loadingRow} />
      ) : (
        <ProductRow
          products={others}
          listName={listNameOf(productId, productName)}
          traits={SIMILAR}
          size={MEDIUM_CARD}
          isSeen={false}
          logEngagementEvent={report}
        />
      )}
    </View>
  );
});

/**
 * The grid creates its scroll view itself from a component, so the offset reaches it through this
 * context and not through props.
 */
const OffsetContext = createContext<SharedValue<number> | undefined>(undefined);

/** Tells its offset on the animation thread, so that the header follows while cards are drawn. */
function FollowedScrollView({ref, ...props}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  // The animated ref is needed here to read the offset, yet the list wants a ref of its own. The
  // imperative handle below gives it the same scroll view.
  const scrollView = useAnimatedRef<ScrollView>();
  useScrollOffset(scrollView, useContext(OffsetContext));
  useImperativeHandle(ref, () => scrollView.current as ScrollView);
  return <UnhurriedScrollView {...props} ref={scrollView} scrollEventThrottle={16} />;
}

type TopLevelCategoryProductsProps = OfProduct & {
  ref: Ref<FlashListRef<ProductRecord>>;
  offset: SharedValue<number>;
  /** All that stands above the grid. */
  children: ReactNode;
};

/**
 * Puts the rest of the page, as children, into the header of the endless grid, so both scroll as
 * one list. The grid stays empty until isShown turns true, and the same value reaches the sections
 * above through IsEndNear.
 */
export function TopLevelCategoryProducts({
  ref,
  productId,
  productName,
  offset,
  children,
  logEngagementEvent,
}: TopLevelCategoryProductsProps) {
  const list = usePagedQuery(suggestedProductsQuery(productId));
  const report = useCallback(
    () => logEngagementEvent('Click view suggestion product'),
    [logEngagementEvent],
  );

  const window = useWindowDimensions();
  const [hasComeNear, setHasComeNear] = useState(false);
  // Infinite until the first layout, so that an unmeasured header does not pass for a short one
  // and draw the cards at once.
  const [heightAbove, setHeightAbove] = useState(Number.POSITIVE_INFINITY);
  // Either the user has scrolled near the end, which is never taken back, or the content above is
  // shorter than the window. In the second case, say 600 in a window of 800, the grid is in view
  // without any scrolling.
  const isShown = hasComeNear || heightAbove < window.height;

  function watchEnd({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const rest = nativeEvent.contentSize.height - nativeEvent.contentOffset.y;
    // Setting true again on later scroll events changes nothing, so React does not keep redrawing.
    if (rest < NEAR_IN_WINDOWS * window.height) setHasComeNear(true);
  }

  /** The grid measures where its cards begin only when it is drawn again. */
  function remeasure({nativeEvent: {layout}}: LayoutChangeEvent) {
    // A tall header is ignored while the cards are hidden, since its height would change nothing
    // and only cost a render. Once they are shown, each new height is stored, and that render lets
    // the grid measure again.
    if (isShown || layout.height < window.height) setHeightAbove(layout.height);
  }

  function loadMore() {
    // The grid holds no cards while they wait, so its end is in reach at once; without the first
    // check it could load page after page unseen. The other checks stop requests before the first
    // page, during a running one and after the last.
    if (!isShown || list.items.length === 0 || list.isLoadingMore || list.hasEnded) return;
    logEngagementEvent('Load more suggestion products');
    list.loadMore();
  }

  // Until the cards may show, the grid is given an empty list marked as loading, so it does not
  // claim that there are no suggestions. FollowedScrollView is defined outside this component on
  // purpose: a new function on each render would be a new component type and remount the scroll
  // view.
  return (
    <OffsetContext value={offset}>
      <View style={styles.page}>
        <ProductGrid
          ref={ref}
          list={{...list, loadMore, ...(!isShown && {items: NONE, isLoading: true})}}
          listName={listNameOf(productId, productName)}
          traits={SUGGESTED}
          onPressProduct={report}
          emptyText="Không có sản phẩm nào gợi ý cho bạn!"
          loading={<ProgressBar loading={isShown} style={styles.loadingGrid} />}
          renderScrollComponent={FollowedScrollView}
          onScroll={watchEnd}
          ListHeaderComponent={
            <View onLayout={remeasure}>
              <IsEndNear value={isShown}>{children}</IsEndNear>
              <Afterwards>
                <BoxHeader label={SUGGESTED.box_name} />
              </Afterwards>
            </View>
          }
        />
      </View>
    </OffsetContext>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.gray6},
  loadingRow: {height: 272},
  loadingGrid: {height: 150},
});
