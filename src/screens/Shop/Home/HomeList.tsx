// The sections of the shop's home and the endless products under them, as the rows of one list.
import type {FlashListRef, ListRenderItem, ViewToken} from '@shopify/flash-list';
import {useQueryClient} from '@tanstack/react-query';
import {
  type Ref,
  type RefObject,
  startTransition,
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {StyleSheet} from 'react-native';
import {HOME_KEY} from '@/api/shop/homeQueries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {PagedList} from '@/components/lists/PagedList';
import {useRecheck} from '@/components/lists/tracked/useRecheck';
import {UnhurriedScrollView} from '@/components/lists/UnhurriedScrollView';
import {
  CategoriesSuggestion,
  type Pair,
  ProductPair,
  useCategoriesSuggestion,
} from './CategoriesSuggestion';
import {SeenSections} from './seenSections';
import {type Section, useSections} from './useSections';

export type HomeRow = Section | Pair;

type HomeListProps = {ref: Ref<FlashListRef<HomeRow>>; isDisappear: RefObject<boolean>};

const SEEN = {itemVisiblePercentThreshold: 50, minimumViewTime: 1000, waitForInteraction: false};
const STAYS_IN_PLACE = {disabled: true};

const isSection = (row: HomeRow): row is Section => 'content' in row;
const keyOf = ({key}: HomeRow) => key;
/** No other row is ever drawn into a section, so it keeps its state and what it has reported. */
const kindOf = (row: HomeRow) => (isSection(row) ? row.key : 'pair');
const renderRow: ListRenderItem<HomeRow> = ({item}) =>
  isSection(item) ? item.content : <ProductPair pair={item} />;

export function HomeList({ref, isDisappear}: HomeListProps) {
  const client = useQueryClient();
  const list = useRef<FlashListRef<HomeRow>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<HomeRow>, []);

  const sections = useSections(isDisappear);
  const {tabs, selected, select, products, pairs, lacksTabs} = useCategoriesSuggestion();
  // A further page leaves the sections and the tabs as they are.
  const head = useMemo(() => {
    if (!selected) return sections;
    const content = <CategoriesSuggestion tabs={tabs} selected={selected} onSelect={select} />;
    return [...sections, {key: 'categoryTabs', content}];
  }, [sections, tabs, selected, select]);
  const rows = useMemo(() => [...head, ...pairs], [head, pairs]);

  const [seen, setSeen] = useState('');
  const noteSeen = useCallback(({viewableItems}: {viewableItems: ViewToken<HomeRow>[]}) => {
    const keys = viewableItems.flatMap(({item}) => (item && isSection(item) ? item.key : []));
    startTransition(() => setSeen(keys.join(' ')));
  }, []);
  useRecheck(list, sections);
  const readSections = () => client.refetchQueries({queryKey: HOME_KEY, type: 'active'});

  return (
    <SeenSections value={seen}>
      <PagedList
        ref={list}
        // A pull reads the sections anew, and leaves the pages of products alone.
        list={{
          ...products,
          ...(lacksTabs && {hasFailed: true, retry: readSections}),
          refresh: readSections,
        }}
        data={rows}
        renderItem={renderRow}
        keyExtractor={keyOf}
        getItemType={kindOf}
        {...(products.isLoading && {
          ListFooterComponent: <ProgressBar style={styles.firstPage} />,
        })}
        renderScrollComponent={UnhurriedScrollView}
        maintainVisibleContentPosition={STAYS_IN_PLACE}
        showsVerticalScrollIndicator={false}
        viewabilityConfig={SEEN}
        onViewableItemsChanged={noteSeen}
      />
    </SeenSections>
  );
}

const styles = StyleSheet.create({firstPage: {height: 400}});
