// The page of one product: it loads the product, and shows it under a header that follows the scroll.
import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useDerivedValue, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useStore} from 'react-redux';
import {setSourceEvent, useAnalytics} from '@/analytics';
import {useProductVariants} from '@/api/shop/productQueries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Deleted} from '@/components/placeholders/Deleted';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {useProduct} from '@/components/products/useProduct';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {isLogin} from '@/navigation/guards';
import type {Screens} from '@/navigation/Screens';
import {onSignedInAgain} from '@/session/endedSignIn';
import {getNumberProductInCart} from '@/store/cart/actions';
import {selectItemInCart} from '@/store/cart/slices';
import {updateProductBrowsingHistory} from '@/store/products/slices';
import {Colors} from '@/theme';
import {HEADER_HEIGHT, Header} from './Header';
import {ProductView} from './ProductView';

/**
 * Built once when the module loads, and shared by the visits that bring no traits of their own.
 */
const NO_SOURCE = {...setSourceEvent(), source_product_cate_id: null};

export function ProductDetail(props: ScreenProps<typeof Screens.ProductDetail>) {
  const {componentId, productId, referUserId, referPostId, referCouponId} = props;
  const dispatch = useDispatch();
  const analytics = useAnalytics();
  // The initializer runs only on the first render, so the visit keeps the referrers and traits the
  // page was opened with, even if the props change later. It also stays the same object, which
  // lets the memoized ProductView skip renders.
  const [visit] = useState(() => ({
    referUserId,
    referPostId,
    referCouponId,
    traits: props.analyticsTraits ?? NO_SOURCE,
  }));
  const {product, isLoading, isNotOnSale, refetch} = useProduct(
    productId,
    referUserId,
    referPostId,
    referCouponId,
    visit.traits,
    analytics.properties().source_screen,
  );
  // Read apart from the product, so the page may show a product whose variants are still
  // undefined.
  const {data: variants} = useProductVariants(productId);

  // Runs again whenever the query yields another product object, not just on the first load.
  useEffect(() => {
    if (product) dispatch(updateProductBrowsingHistory(product));
  }, [dispatch, product]);

  // A page opened from a post or a link may come before the shop has ever counted the cart.
  const store = useStore<Parameters<typeof selectItemInCart>[0]>();
  // The store is read at the moment of counting instead of through a selector, so the page does
  // not render again when the cart changes. A count of 0 is taken as not yet counted, and is
  // requested again. What onSignedInAgain returns serves as the cleanup of the effect.
  useEffect(() => {
    const count = () => {
      if (isLogin() && !selectItemInCart(store.getState()))
        dispatch(getNumberProductInCart.request());
    };
    count();
    return onSignedInAgain(count);
  }, [dispatch, store]);

  // The traits are spread first, so that product_id and action win over keys of the same name. The
  // id is null for a press before the product has loaded.
  const logEngagementEvent = useLatestCallback((action: string) => {
    analytics.product('product_engage', {...visit.traits, product_id: product?.id ?? null, action});
  });
  const back = useCallback(() => goBack(componentId), [componentId]);

  const {top} = useSafeAreaInsets();
  const {width} = useWindowDimensions();
  const offset = useSharedValue(0);
  // With a width of 400 and an inset of 40 the divisor is 400 - 40 - 80 = 280: an offset of 40
  // gives 0, and 320 gives 1. The pictures are as tall as the page is wide, so by then their lower
  // edge is at 80, behind the bar. An offset of 0 gives a value below 0.
  const progress = useDerivedValue(() => (offset.value - top) / (width - 40 - 2 * top));

  // The product is tested first, so one that is already there stays on screen whatever the loading
  // flag says. Without it come loading, then a failure that can be retried, and last a product
  // that is not on sale, which offers no retry.
  function content() {
    if (product) {
      return (
        <ProductView
          componentId={componentId}
          product={product}
          variants={variants}
          visit={visit}
          offset={offset}
          logEngagementEvent={logEngagementEvent}
        />
      );
    }
    if (isLoading) return <ProgressBar />;
    if (!isNotOnSale) return <LoadFailed onRetry={() => refetch()} />;
    return (
      <Deleted
        title="Không tìm thấy sản phẩm đã chọn"
        content="Sản phẩm hiện không được mở bán!"
        containerStyle={styles.notOnSale}
      />
    );
  }

  // The header stands outside the content, so the way back is there while the page loads and when
  // loading has failed.
  return (
    <View style={styles.screen}>
      <Header
        progress={progress}
        product={product}
        onPressBack={back}
        logEngagementEvent={logEngagementEvent}
      />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden', backgroundColor: Colors.white500},
  notOnSale: {justifyContent: 'center', marginBottom: HEADER_HEIGHT},
});
