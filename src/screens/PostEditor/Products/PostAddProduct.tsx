import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {CommissionProductRecord, PostAttachment} from '@/api/composer/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {SearchFrame} from '@/components/elements/SearchFrame';
import {useLastCall} from '@/components/hooks/useLastCall';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {getSearchProductsWithCommission} from '@/store/search/actions';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import {toggleLink, toggleProduct} from './attachment';
import {PostAddProductFooter} from './PostAddProductFooter';
import {PostAddProductItem} from './PostAddProductItem';
import {PostAddProductLink} from './PostAddProductLink';

const TYPING_PAUSE = 500;

/** Lets a writer attach up to three products of the shop, or up to three links. */
export function PostAddProduct({
  componentId,
  attachment: given,
  onSelectProduct,
}: ScreenProps<typeof Screens.PostAddProduct>) {
  const dispatch = useDispatch();
  const [searchText, setSearchText] = useState('');
  const [search, setSearch] = useState('');
  const searchSoon = useLastCall(setSearch, TYPING_PAUSE);
  const [attachment, setAttachment] = useState<PostAttachment>({
    type: given?.type ?? 'product',
    productAttachments: listOf(given?.productAttachments),
    linkAttachments: listOf(given?.linkAttachments),
  });

  const isLinkMode: boolean = isLink(search);
  const list = usePagedList({
    key: search,
    enabled: !isLinkMode,
    endsOn: 'shortPage',
    load: ({offset, limit}) =>
      askWorker<CommissionProductRecord[] | undefined>(callbacks =>
        dispatch(getSearchProductsWithCommission.request({search, offset, limit, ...callbacks})),
      ),
  });

  function confirm() {
    goBack(componentId);
    onSelectProduct?.(attachment);
  }

  const inPlaceOfProducts = isLinkMode ? (
    <PostAddProductLink
      link={search}
      onSelectLink={link => setAttachment(held => toggleLink(held, link))}
    />
  ) : (
    <EmptyList
      type="product"
      label={search ? 'Không tìm thấy sản phẩm' : 'Nhập từ khoá để tìm kiếm sản phẩm'}
    />
  );

  return (
    <SearchFrame
      componentId={componentId}
      placeholder="Nhập sản phẩm hoặc đường dẫn"
      autoFocus
      searchText={searchText}
      onChange={text => {
        setSearchText(text);
        searchSoon(text);
      }}
    >
      <View style={styles.columns}>
        <Text style={styles.column}>Sản phẩm</Text>
        <Text style={styles.column}>Hoa hồng</Text>
      </View>
      <PagedList
        list={list}
        renderItem={({item}: {item: CommissionProductRecord}) => (
          <PostAddProductItem
            data={item}
            onPress={product => setAttachment(held => toggleProduct(held, product))}
          />
        )}
        empty={inPlaceOfProducts}
        canRefresh={false}
        onEndReachedThreshold={0.6}
        {...dragHidesKeyboard}
      />
      <PostAddProductFooter
        attachment={attachment}
        onChange={setAttachment}
        onPressNext={confirm}
      />
    </SearchFrame>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.ink50,
  },
  column: {...Typography['14b'], color: Colors.ink900},
});
