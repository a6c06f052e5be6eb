import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useDispatch} from 'react-redux';
import {listOf} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {usePagedList} from '@/components/lists/usePagedList';
import {ProductGrid} from '@/components/products/ProductGrid';
import {NO_TRAITS} from '@/components/products/selection';
import {getOrderSuccessSimilarProducts} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {Colors, Typography} from '@/theme';

const TRAITS = {...NO_TRAITS, box_name: 'Sản phẩm tương tự'};

type OrderSimilarProductsProps = {
  orderId?: number | null;
  /** Stands above the products and scrolls with them. */
  children: ReactNode;
};

/** Products like those of a new order. Without any, nothing is said about them. */
export function OrderSimilarProducts({orderId, children}: OrderSimilarProductsProps) {
  const dispatch = useDispatch();
  const list = usePagedList<ProductRecord>({
    enabled: Boolean(orderId),
    endsOn: 'emptyPage',
    async load({offset, limit}) {
      const page = {orderId: orderId ?? 0, offset, limit};
      const reply = await perform(dispatch, getOrderSuccessSimilarProducts, page);
      return reply.type === 'accepted' ? listOf(reply.data as ProductRecord[]) : undefined;
    },
  });

  return (
    <ProductGrid
      // A failure right under a placed order would read as if the order had failed.
      list={list.items.length > 0 ? list : {...list, hasFailed: false}}
      listName="Đặt hàng thành công"
      traits={TRAITS}
      bounces={false}
      end={null}
      ListHeaderComponent={
        <>
          {children}
          {(list.isLoading || list.items.length > 0) && (
            <Text role="heading" style={styles.title}>
              Khám phá
            </Text>
          )}
        </>
      }
      loading={<ProgressBar style={styles.loading} />}
    />
  );
}

const styles = StyleSheet.create({
  title: {...Typography['16b'], padding: 12, textAlign: 'center', color: Colors.ink900},
  loading: {height: 311},
});
